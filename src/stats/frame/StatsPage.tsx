/*
 * Lays out the tabs' pages: a scroll view with pull-to-refresh, a column with the screen's side
 * padding, and a bar for the top. `PeriodPage` joins them: its header is the scroll view's first
 * child and its cards are the second, while its own state tells whether the picker dialog is open.
 * The refresh state arrives through `RefreshContext`, so no page has to pass it on.
 */
import { type ReactNode, use, useDeferredValue, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';
import { PeriodPickerButton } from '@/charts/pickers/PeriodPickerButton';
import { useTheme } from '@/core/theme';
import { layout, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { PullToRefresh } from '@/platform/PullToRefresh';
import { AppPickerDialog, Text } from '@/ui';
import { RefreshContext } from './useRefresh';

/** The scrolling page of a tab. */
export function StatsPage(props: ScrollViewProps) {
  const { colors } = useTheme();
  // Without a provider this is the context's default: not refreshing, and a pull does nothing.
  const refresh = use(RefreshContext);
  // `props` are spread last, so a caller's `contentContainerStyle` or `refreshControl` replaces
  // the one here and isn't merged with it.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      refreshControl={
        <PullToRefresh {...refresh} colors={[colors.primary]} progressBackgroundColor={colors.card} />
      }
      {...props}
    />
  );
}

/** Keeps its content within the page's column. */
export function Gutters({ style, ...rest }: ViewProps) {
  const { paddingHorizontal } = useContentPadding();
  // `style` comes after the padding, so a caller can override the sides too.
  return <View style={[{ paddingHorizontal }, style]} {...rest} />;
}

export const CardColumn = ({ children }: { children: ReactNode }) => (
  <Gutters style={styles.column}>{children}</Gutters>
);

/**
 * The bar paints the page's background colour because cards scroll beneath it while it is pinned.
 */
export function HeaderBar({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Gutters style={[styles.header, { backgroundColor: colors.background, borderColor: colors.border }]}>
      {children}
    </Gutters>
  );
}

/** Mounts its content after the first frame. For cards that are reached by scrolling. */
export const Later = ({ children }: { children: ReactNode }) => useDeferredValue(children, null);

interface PeriodPageProps {
  title: string;
  changeLabel: string;
  pickerTitle: string;
  renderPicker: (close: () => void) => ReactNode;
  children: ReactNode;
}

/** Shows the cards of a day, week or month below a pinned header, with a button to choose another one. */
export function PeriodPage({ title, changeLabel, pickerTitle, renderPicker, children }: PeriodPageProps) {
  const [isPicking, setPicking] = useState(false);
  const close = () => setPicking(false);
  // Index 0 pins the first child, so the `View` around the header has to stay first. The dialog is
  // a sibling of the page and so doesn't affect that index. The picker gets `close` to dismiss the
  // dialog once a choice is made.
  return (
    <>
      <StatsPage stickyHeaderIndices={[0]}>
        <View>
          <HeaderBar>
            <Text variant="cardTitle" role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <PeriodPickerButton
              icon="calendar-month-outline"
              accessibilityLabel={changeLabel}
              onPress={() => setPicking(true)}
            />
          </HeaderBar>
        </View>
        <CardColumn>{children}</CardColumn>
      </StatsPage>
      <AppPickerDialog visible={isPicking} onClose={close} title={pickerTitle}>
        {renderPicker(close)}
      </AppPickerDialog>
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  column: { paddingTop: layout.sectionGap, gap: layout.sectionGap },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
    paddingVertical: space.sm,
    borderBottomWidth: stroke.thin,
  },
  title: { flex: 1 },
});
