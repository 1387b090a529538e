/*
 * Offers a dialog for editing the profile right after joining the global board. The draft made
 * from the user's standing feeds both the fields and the save button. Closing reports whether the
 * profile has changed, so that the caller knows whether to reload. By this time the user has
 * already joined, and dismissing the dialog doesn't undo that.
 */
import { StyleSheet, View } from 'react-native';
import { USERNAME_RE } from '@/account/profileRules';
import { useAccount } from '@/account/useAccount';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import type { BoardStanding } from '@/groups/records';
import { AppDialogHeader, AppModal, Button, DialogBody, showAlert } from '@/ui';
import { useBusy } from '../common/useBusy';
import { ProfileFields } from '../profile/ProfileFields';
import { useProfileDraft } from '../profile/useProfileDraft';

const FIELDS_MAX_HEIGHT = 420;

/** Asks someone who has just joined the global board how others are to see them. */
export function ProfileSetup({ me, onClose }: { me: BoardStanding; onClose: (isChanged: boolean) => void }) {
  const { t } = useTranslation();
  const { refreshPlan } = useAccount();
  const draft = useProfileDraft(me);
  const [isBusy, run] = useBusy();
  // An empty username passes only for someone who has none yet. A user who already has one can't
  // save after clearing the field.
  const isValid = USERNAME_RE.test(draft.username) || (draft.username === '' && !me.username);

  // The failure handler is the second argument of then, so it handles a failed save and not an
  // error thrown while closing. After a failure onClose isn't called, and the dialog stays open
  // for another try.
  const save = () =>
    draft.save().then(
      () => {
        // Not awaited, so the dialog closes without waiting for the account to refresh.
        if (draft.isChanged) void refreshPlan();
        onClose(draft.isChanged);
      },
      (error) => draft.tellFailure(error, (title) => showAlert({ title })),
    );

  return (
    <AppModal visible liftForKeyboard onClose={() => onClose(false)}>
      {/* The heading scrolls, too, because there is no space for a fixed one above a keyboard. */}
      <DialogBody>
        <View style={styles.body}>
          <AppDialogHeader
            icon="trophy"
            title={t('social.global.joinedTitle')}
            message={t('social.global.joinedBody')}
          />
          <DialogBody maxHeight={FIELDS_MAX_HEIGHT}>
            <ProfileFields draft={draft} />
          </DialogBody>
        </View>
      </DialogBody>
      <View style={styles.buttons}>
        <Button
          full
          label={t('social.privacy.save')}
          disabled={!isValid || draft.isRefused}
          loading={isBusy}
          onPress={() => run(save)}
        />
        <Button full variant="secondary" label={t('social.global.notNow')} onPress={() => onClose(false)} />
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg },
  buttons: { gap: space.sm, marginTop: space.lg },
});
