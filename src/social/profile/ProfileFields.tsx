/*
 * Draws the username field and the picture picker of a profile that is being edited. The draft
 * passed in holds the edited values: typing goes to `draft.type` and a picked picture to
 * `draft.setAvatarEmoji`, and the new values come back with the next render. The line under the
 * field shows one thing at a time, which is an error, the progress of the name check, or the help
 * text. Nothing is sent from here, so the parent has to call the draft's `save`.
 */
import { StyleSheet, View } from 'react-native';
import { useAccount } from '@/account/useAccount';
import { useTranslation } from '@/core/i18n';
import { radius, space } from '@/core/tokens';
import { Avatar } from '@/groups/Avatar';
import { FitText, Icon, Input, Live, Text } from '@/ui';
import { Choice, EmojiGrid } from '../common/EmojiGrid';
import { Spinner } from '../common/notices';
import { AVATAR_EMOJI } from './avatarEmoji';
import type { ProfileDraft } from './useProfileDraft';

const USERNAME_MAX_LENGTH = 20;

/**
 * The grid's leading tile stands for `null`, which means no emoji, and shows the account's avatar
 * instead. An empty display name counts as missing there, because `||` falls back to the typed
 * username. The tile's label is keyed by its width, so a new width mounts it afresh.
 */
export function ProfileFields({ draft }: { draft: ProfileDraft }) {
  const { t } = useTranslation();
  const { cloudUser } = useAccount();
  const { username, status, avatarEmoji } = draft;
  // Any status but 'taken' picks the second text, even 'idle'. That has no effect on the screen,
  // because the text is read only while `draft.isRefused` is true.
  const refusal = t(
    status === 'taken' ? 'social.privacy.usernameTaken' : 'social.privacy.usernameNotAllowed',
  );
  // An error from a failed save wins over the result of the live check. It goes away with the next
  // keystroke, since `draft.type` clears it.
  const error = draft.usernameError ?? (draft.isRefused ? refusal : undefined);
  // Either false or one of the two words. If the check said 'available' but the save was then
  // refused for the name, the error makes this false, so the green tick can't stand beside it.
  const progress = !error && (status === 'checking' || status === 'available') && status;

  return (
    <View style={styles.fields}>
      <View>
        <Input
          label={t('social.privacy.usernameLabel')}
          leadingIcon="at"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={USERNAME_MAX_LENGTH}
          value={username}
          onChangeText={draft.type}
          error={error}
          helper={progress ? undefined : t('social.privacy.usernameHelp')}
        />
        <Live style={styles.status}>
          {progress && (
            <>
              {progress === 'checking' ? (
                <Spinner padded={false} />
              ) : (
                <Icon name="check-circle" size={16} color="success" />
              )}
              <Text variant="caption" color={progress === 'checking' ? 'textSecondary' : 'success'}>
                {progress === 'checking'
                  ? t('social.privacy.usernameChecking')
                  : t('social.privacy.usernameAvailable', { name: username })}
              </Text>
            </>
          )}
        </Live>
      </View>
      <View>
        <Text variant="label">{t('social.privacy.pictureLabel')}</Text>
        <Text variant="caption" color="textSecondary" style={styles.help}>
          {t('social.privacy.pictureHelp')}
        </Text>
        <EmojiGrid
          round
          label={t('social.privacy.pictureLabel')}
          choices={AVATAR_EMOJI}
          chosen={avatarEmoji}
          onChoose={draft.setAvatarEmoji}
          leading={(size) => (
            <Choice
              selected={avatarEmoji === null}
              onPress={() => draft.setAvatarEmoji(null)}
              style={{ ...size, borderRadius: radius.pill, paddingHorizontal: space.xs }}
            >
              <Avatar
                name={cloudUser?.displayName || username}
                url={cloudUser?.avatarUrl}
                size={size.height - space.lg}
              />
              <FitText key={size.width} variant="metaStrong" minScale={0.6} style={styles.shrink}>
                {t('social.privacy.picturePhoto')}
              </FitText>
            </Choice>
          )}
        />
      </View>
    </View>
  );
}

/**
 * The minimum height of 16 in `status` matches the size of the check icon.
 */
const styles = StyleSheet.create({
  fields: { gap: space.lg },
  // As high as the help line that the status replaces.
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs + 2,
    marginTop: space.xs + 2,
    minHeight: 16,
  },
  help: { marginTop: space.xs, marginBottom: space.md },
  shrink: { flexShrink: 1 },
});
