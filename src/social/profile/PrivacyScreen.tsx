/*
 * Lets the user edit their profile and sharing choices, in one of two modes that `asksConsent`
 * decides. Without consent or a username, the choices appear inside `ConsentPage`, stay local
 * until the user agrees, and the screen then moves on to what `then` names. Otherwise each switch
 * is saved as soon as it changes, and only the profile fields wait for a button. Saves go through
 * `attempt`, which refreshes the group feed or reports the failure.
 */
import { router, useLocalSearchParams, useNavigation } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { USERNAME_RE } from '@/account/profileRules';
import { socialErrorText } from '@/account/socialErrors';
import { useAccount } from '@/account/useAccount';
import { type CloudUser, cloud } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import { refreshGroupFeedState } from '@/groups/GroupFeedBridge';
import { groupApi } from '@/groups/groupApi';
import { CentredText } from '@/groups/NoticeCard';
import type { SharingChoices, SharingSettings } from '@/groups/records';
import { INVITE_RE } from '@/groups/rules';
import { Button, Card, KeyboardLift, showAlert, useGoOn } from '@/ui';
import { AccountGate } from '../common/AccountGate';
import { Centred, LoadFailed, Spinner } from '../common/notices';
import { useBusy } from '../common/useBusy';
import { useLoad } from '../common/useLoad';
import { ConsentPage } from './ConsentPage';
import { ProfileFields } from './ProfileFields';
import { SharingSections } from './SharingSections';
import { createSharingEditor } from './sharingEditor';
import { useProfileDraft } from './useProfileDraft';

/** Returns a function that continues with what the user was about to do (see `consentHref`). */
function useGoOnTo() {
  // Saving takes time, during which the user may have left, so the `join` case checks the focus
  // before it navigates.
  const navigation = useNavigation();
  const goOn = useGoOn();
  return (next: string) => {
    // `join:` followed by a code leaves the code, while `join` alone has no colon and stays as it
    // is. Whatever fits no case ends in the plain `goOn()`.
    const code = next.replace(/^join:/, '');
    if (next === 'create') goOn({ pathname: '/groups/new' });
    else if (next === 'join' && navigation.isFocused()) router.navigate('/friends?open=join');
    else if (INVITE_RE.test(code)) goOn({ pathname: '/join/[code]', params: { code } });
    else goOn();
  };
}

export const PrivacyScreen = () => <AccountGate>{() => <LoadPrivacy />}</AccountGate>;

function LoadPrivacy() {
  // Both answers are needed before anything shows, since consent comes from one and the username
  // from the other. If either fails, retrying requests both.
  const { loaded, error, retry } = useLoad(() => Promise.all([groupApi.sharing(), cloud.me()]));
  if (loaded) return <Privacy initial={loaded[0]} user={loaded[1].user} />;
  return (
    <Centred>{error ? <LoadFailed message={socialErrorText(error)} onRetry={retry} /> : <Spinner />}</Centred>
  );
}

/**
 * Is mounted only with loaded data, so `initial` and `user` can serve as starting values.
 */
function Privacy({ initial, user }: { initial: SharingSettings; user: CloudUser }) {
  const { t } = useTranslation();
  const { refreshPlan } = useAccount();
  const params = useLocalSearchParams();
  const goOnTo = useGoOnTo();
  const padding = useContentPadding();
  const draft = useProfileDraft(user);
  // The initializer runs once, so renders keep the same editor and the choices it holds.
  const [editor] = useState(() => createSharingEditor(initial));
  const sharing = useStore(editor.shown);
  const [error, setError] = useState<string>();
  const [wasSaved, setWasSaved] = useState(false);
  const [isBusy, run] = useBusy();
  // Needn't change while the page is open, because agreeing closes it.
  const asksConsent = !initial.consented || !user.username;
  // Checks only that there is a name that hasn't been refused. Its format is checked in `submit`,
  // where an error can be shown.
  const isNameUsable = draft.username !== '' && !draft.isRefused;

  // Handles the failure itself, so callers may drop the promise. The consent page has room for the
  // error in its footer, while the other mode shows an alert.
  function attempt(work: Promise<void>): Promise<void> {
    setError(undefined);
    return work.then(
      () => refreshGroupFeedState(true),
      (failure) => draft.tellFailure(failure, asksConsent ? setError : (title) => showAlert({ title })),
    );
  }

  // The order matters: if saving the profile rejects, `agree` isn't reached, so there is no
  // consent without a saved name. Going on comes last because it leaves the page.
  async function save() {
    await draft.save();
    if (asksConsent) await editor.agree();
    setWasSaved(true);
    void refreshPlan();
    if (asksConsent) goOnTo(String(params.then));
  }

  // Setting `undefined` also clears the error of an earlier attempt. An invalid name stops here,
  // before any request.
  function submit() {
    const isValid = USERNAME_RE.test(draft.username);
    draft.setUsernameError(isValid ? undefined : t('social.privacy.usernameInvalid'));
    if (isValid) run(() => attempt(save()));
  }

  // Before consent a choice only changes the local store, which redraws the switches.
  const change = (choices: Partial<SharingChoices>) =>
    asksConsent ? editor.shown.setState(choices) : void attempt(editor.save(choices));

  // Any edit after saving makes this false again, so the check mark gives way to the save label.
  const isSaved = wasSaved && !draft.isChanged;
  const choices = (
    <>
      <Card style={styles.blocks}>
        <ProfileFields draft={draft} />
        {!asksConsent && (
          <Button
            full
            icon={isSaved ? 'check' : undefined}
            label={t(isSaved ? 'social.privacy.saved' : 'social.privacy.save')}
            disabled={!isNameUsable || !draft.isChanged}
            loading={isBusy}
            onPress={submit}
          />
        )}
      </Card>
      <SharingSections
        sharing={sharing}
        onChange={change}
        onChatNotify={(choice) => void attempt(editor.saveChatNotify(choice))}
      />
      <CentredText variant="meta" color="textTertiary">
        {t('social.privacy.neverShared')}
      </CentredText>
    </>
  );

  // `ConsentPage` also shows the error of the username, whose field is off-screen when the user agrees.
  return asksConsent ? (
    <ConsentPage hasName={isNameUsable} isBusy={isBusy} error={error ?? draft.usernameError} onAgree={submit}>
      {choices}
    </ConsentPage>
  ) : (
    <ScrollView contentContainerStyle={padding} keyboardShouldPersistTaps="handled">
      <KeyboardLift style={styles.blocks}>{choices}</KeyboardLift>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ blocks: { gap: space.lg } });
