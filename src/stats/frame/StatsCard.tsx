/*
 * Provides the frame shared by the statistics cards: a title line, an optional subtitle and an
 * explanation that can be opened, followed by the card's own content. It also holds the small
 * pieces used inside such cards, namely captions, the star's note and the dividing rule. Whether
 * the explanation is open is kept in each card's title, so cards open and close independently.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space, stroke } from '@/core/tokens';
import { Card, Divider, FadeInView, Icon, Text, Touchable } from '@/ui';

interface CardTitleProps {
  title: string;
  subtitle?: string;
  /** The explanation that the card's info button shows. */
  hint?: string;
  /** Replaces the info button at the end of the title's line. */
  trailing?: ReactNode;
}

/**
 * Everything except the children goes on to CardTitle, so a new title prop only has to be added
 * there and in CardTitleProps.
 */
export const StatsCard = ({ children, ...title }: CardTitleProps & { children: ReactNode }) => (
  <Card>
    <CardTitle {...title} />
    {children}
  </Card>
);

/**
 * `trailing` replaces the info button unless it is null or undefined. A caller that passes
 * `false`, as DailyCharts does for a day without hours, therefore gets neither the note nor the
 * button.
 */
function CardTitle({ title, subtitle, hint, trailing }: CardTitleProps) {
  const { t } = useTranslation();
  // Only the info button changes this, so the explanation stays closed when there is no hint or
  // when `trailing` takes the button's place.
  const [isExplained, setExplained] = useState(false);
  return (
    <View style={[styles.header, { marginBottom: subtitle || isExplained ? space.md : space.lg }]}>
      <View style={styles.row}>
        <Text variant="cardTitle" role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {trailing ??
          (hint && (
            <Touchable
              aria-label={t('stats.advanced.explain', { title })}
              aria-expanded={isExplained}
              hitSlop={10}
              onPress={() => setExplained(!isExplained)}
            >
              <Icon
                name={isExplained ? 'information' : 'information-outline'}
                size={18}
                color={isExplained ? 'primary' : 'textTertiary'}
              />
            </Touchable>
          ))}
      </View>
      {subtitle && <Caption>{subtitle}</Caption>}
      {isExplained && (
        <FadeInView duration={150}>
          <Caption>{hint}</Caption>
        </FadeInView>
      )}
    </View>
  );
}

export const Caption = ({ children }: { children: ReactNode }) => (
  <Text variant="caption" color="textSecondary">
    {children}
  </Text>
);

/** Says what a chart's star stands for. */
export const StarNote = ({ label, color = 'warning' }: { label: string; color?: string }) => (
  <View style={styles.note}>
    <Icon name="star" size={12} color={color} />
    <Caption>{label}</Caption>
  </View>
);

/** The line between two parts of a card. */
export const Rule = () => <Divider inset="full" spacing={space.lg} thickness={stroke.thin} />;

/**
 * The title takes the free width, which pushes the button or note to the end of the line.
 */
const styles = StyleSheet.create({
  header: { gap: space.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  title: { flex: 1 },
  note: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
