/*
 * Shows who is studying in a group right now, with one row and a clock for each given member. The
 * parent supplies the members and the clock offset. The only state is the device's time, which a
 * one-second timer renews while the screen is focused, and each render works out the clocks from
 * it. With no members, the inner component isn't mounted, so no timer runs.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LTR } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { SECOND_MS } from '@/core/time';
import { AvatarWithDot } from '@/groups/Avatar';
import { liveSeconds, personName } from '@/groups/people';
import type { LiveMember } from '@/groups/records';
import { ListRow, RunningClock, SettingsSection, Text } from '@/ui';
import { formatDuration } from '@/utils/format';

interface LiveListProps {
  members: readonly LiveMember[];
  /** The server's clock minus the device's. */
  offset: number;
}

/**
 * Drops a leading zero from the hours, but not from the minutes: 01:05:09 becomes 1:05:09, while
 * 05:09 stays, because the pattern needs a second colon.
 */
const clockOf = (seconds: number) =>
  formatDuration(seconds * SECOND_MS).displayClock.replace(/^0(?=\d:\d\d:)/, '');

/** The members whose timers run or are paused, with their clocks. */
export const LiveList = (props: LiveListProps) => props.members.length > 0 && <Clocks {...props} />;

function Clocks({ members, offset }: LiveListProps) {
  const { t } = useTranslation();
  const [now, setNow] = useState(Date.now);
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) return;
    const tick = () => setNow(Date.now());
    // Ticks at once, because the time stood still while the screen was out of focus. Otherwise,
    // old clocks would show for another second.
    tick();
    const timer = setInterval(tick, SECOND_MS);
    return () => clearInterval(timer);
  }, [isInFront]);

  return (
    <SettingsSection first variant="rows" title={`🟢 ${t('social.group.studyingNow')}`}>
      {members.map((member) => {
        const name = personName(member);
        const isPaused = member.status === 'paused';
        // The offset turns device time into server time. If the device is 2,000 ms behind, 10,000
        // becomes 12,000.
        const clock = clockOf(liveSeconds(member, now + offset));
        return (
          <ListRow
            key={member.profileId}
            title={name}
            titleLines={1}
            subtitle={[member.subject, isPaused && t('social.group.paused')].filter(Boolean).join(' · ')}
            leading={
              <AvatarWithDot
                name={name}
                url={member.avatarUrl}
                emoji={member.avatarEmoji}
                size={32}
                dot={member.status}
              />
            }
            trailing={
              <RunningClock time={clock}>
                <Text
                  variant="bodyStrong"
                  color={isPaused ? 'textSecondary' : 'success'}
                  style={[LTR, styles.clock]}
                >
                  {clock}
                </Text>
              </RunningClock>
            }
          />
        );
      })}
    </SettingsSection>
  );
}

const styles = StyleSheet.create({ clock: { fontVariant: ['tabular-nums'] } });
