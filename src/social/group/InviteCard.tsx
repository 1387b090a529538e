/*
 * Shows a group's invite code with two ways to pass it on: a small copy button beside the code and
 * a larger one for sharing. `InviteCode` keeps the short-lived sign that copying worked, while
 * `CodeText` only displays the code and can be used elsewhere, as the public group's menu does.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import type { GroupSummary } from '@/groups/records';
import { Button, Card, type GlyphName, Icon, Text, Touchable } from '@/ui';
import { copyCode, shareInvite } from './invites';

/**
 * How long the check mark stays, in milliseconds.
 */
const COPIED_MS = 2000;

export function InviteCard({
  group,
  icon,
  children,
}: {
  group: GroupSummary;
  icon?: GlyphName;
  /**
   * Placed under the share button, inside the same card.
   */
  children?: ReactNode;
}) {
  const { t } = useTranslation();
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        {icon && <Icon name={icon} size={22} color="accent" />}
        <Text variant="cardTitle">{t('social.group.inviteTitle')}</Text>
      </View>
      <Text variant="bodySm" color="textSecondary">
        {t('social.group.inviteBody')}
      </Text>
      <InviteCode code={group.inviteCode} />
      <Button
        full
        icon="share-variant"
        label={t('social.group.inviteShare')}
        onPress={() => shareInvite(group)}
      />
      {children}
    </Card>
  );
}

/** An invite code, which screen readers spell out. */
export const CodeText = ({ code }: { code: string }) => (
  <Text selectable variant="statSm" aria-label={[...code].join(' ')} style={styles.code}>
    {code}
  </Text>
);

/**
 * The result of `copyCode` goes straight into `isCopied`, so the check mark appears only if it
 * resolves to true.
 */
function InviteCode({ code }: { code: string }) {
  const { t } = useTranslation();
  const [isCopied, setCopied] = useState(false);
  // Depends on the flag alone, so copying again while the check mark shows doesn't extend it:
  // after copies at 0 and 1500 ms, it still goes at 2000 ms.
  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), COPIED_MS);
    // Stops the timer if the card is unmounted before the time is up.
    return () => clearTimeout(timer);
  }, [isCopied]);
  return (
    <View style={[styles.line, styles.centred]}>
      <CodeText code={code} />
      <Touchable
        hitSlop={13}
        aria-label={t(isCopied ? 'social.group.codeCopied' : 'social.group.copyCode')}
        onPress={() => copyCode(code).then(setCopied)}
      >
        <Icon name={isCopied ? 'check' : 'content-copy'} size={18} color={isCopied ? 'success' : 'accent'} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  centred: { justifyContent: 'center' },
  code: { letterSpacing: 3, textAlign: 'center' },
});
