/*
 * Draws one kind of home-screen widget as a card: a row with its name, description and add button,
 * and a picture of the widget below. The status picks the button's icon and its spoken label,
 * while a press goes to the parent through `onAdd`. The picture is left out, replaced by a
 * spinner, or scaled to the room there is, depending on what `preview` holds.
 */
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { CARD_INSET, layout, radius, space } from '@/core/tokens';
import type { WidgetPreview } from '@/modules/marlevo-widget';
import { useWindowSize } from '@/platform/windowSize';
import { Card, Icon, SettingsRow, Text, Touchable } from '@/ui';
import type { WidgetKind } from './widgetCatalog';

const MAX_PREVIEW_WIDTH = 320;
const MAX_ZOOM = 1.15;

interface WidgetCardProps {
  kind: WidgetKind;
  status: 'addToHome' | 'addAnother' | 'addedToHome';
  /** Undefined while the preview is being drawn, null if there is none. */
  preview: WidgetPreview | null | undefined;
  onAdd: () => void;
}

export function WidgetCard({ kind, status, preview, onAdd }: WidgetCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The name leads to two texts: 'insights' gives `settings.widgets.insights` here and
  // `settings.widgets.desc.insights` for the line below it.
  const label = t(`settings.widgets.${kind.name}`);
  return (
    <Card padding="none" style={styles.card}>
      <SettingsRow
        icon={kind.icon}
        label={label}
        sublabel={t(`settings.widgets.desc.${kind.name}`)}
        right={
          <Touchable
            aria-label={`${t(`settings.widgets.${status}`)}: ${label}`}
            hitSlop={8}
            onPress={onAdd}
            style={[styles.add, { backgroundColor: withAlpha(colors.primary, 26 / 255) }]}
          >
            <Icon name={status === 'addedToHome' ? 'check' : 'plus'} size={20} color="primary" />
          </Touchable>
        }
      />
      {preview !== null && <Preview preview={preview} />}
    </Card>
  );
}

function Preview({ preview }: { preview: WidgetPreview | undefined }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Read before the early return below, because hooks must run in the same order on every render.
  const room = Math.min(MAX_PREVIEW_WIDTH, useWindowSize().width - CARD_INSET);
  // The placeholder is half as high as it is wide, for example 320 by 160, so the card's height
  // can change when the picture arrives.
  if (!preview) {
    return (
      <View style={styles.preview}>
        <View style={[styles.waiting, { width: room, height: room / 2, backgroundColor: colors.surfaceAlt }]}>
          <ActivityIndicator color={colors.textSecondary} />
        </View>
      </View>
    );
  }
  // Small previews grow by 15 % at most, and none gets wider than the room. With 320 of room, a
  // preview of 200 by 100 becomes 230 by 115, while one that is 300 wide would reach 345 and is
  // held at 320. The height is derived from the final width, which keeps the proportions.
  const width = Math.min(MAX_ZOOM * preview.width, room);
  return (
    <View style={styles.preview}>
      <Image
        source={{ uri: preview.uri }}
        resizeMode="contain"
        accessible={false}
        style={{ width, height: (width * preview.height) / preview.width }}
      />
      {preview.sample && (
        <Text variant="caption" color="textSecondary">
          {t('settings.widgets.sampleData')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: layout.sectionGap },
  add: { width: 36, height: 36, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  preview: { alignItems: 'center', gap: space.sm, padding: space.lg, paddingTop: space.xs },
  waiting: { borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
