/*
 * Shows one prepared list in a bottom sheet that is open for as long as it is mounted. The counts
 * and the blurb go into the subtitle, while `groupOf` splits the items into runs, each drawn by
 * its own `AchievementRows`.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { AppBottomSheet, SectionHeader } from '@/ui';
import { type AchievementList, groupOf } from '../rules/collections';
import { AchievementRows } from './AchievementRows';

/** The achievements of a collection or a medal, under the headings of their groups. */
export function CollectionSheet({
  collection,
  onClose,
}: {
  /**
   * Its `uniformMedal` hides the medal tag on all rows of the sheet.
   */
  collection: AchievementList;
  onClose: () => void;
}) {
  const { t } = useTranslation();
  const { label, blurb, items, earnedCount: earned, total, uniformMedal } = collection;
  return (
    <AppBottomSheet
      visible
      title={label}
      subtitle={t('achievements.collectionSheet.subtitle', { earned, total, blurb })}
      onClose={onClose}
    >
      {groupOf(items).map((run, index) => (
        <View key={index} style={run.name !== '' && { marginTop: space.lg }}>
          {run.name !== '' && <SectionHeader title={run.name} />}
          <AchievementRows items={run.items} hideMedal={uniformMedal} />
        </View>
      ))}
    </AppBottomSheet>
  );
}
