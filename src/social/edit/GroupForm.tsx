/*
 * Holds a draft of a group's name and icon and passes it to the caller's `onSubmit`, for a new
 * group as well as a saved one. The name from `trimName` decides whether the draft can be
 * submitted and is what gets sent, while the input keeps the text as typed. A rejected submit
 * turns into an error under the name and leaves the draft as it was.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { socialErrorText } from '@/account/socialErrors';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import type { GroupSummary } from '@/groups/records';
import { GROUP_NAME_MAX_LENGTH } from '@/groups/rules';
import { Button, Input, KeyboardLift, Text } from '@/ui';
import { trimName } from '@/utils/names';
import { EmojiGrid } from '../common/EmojiGrid';
import { useBusy } from '../common/useBusy';
import { DEFAULT_GROUP_ICON, GROUP_ICONS } from './groupIcons';

interface GroupFormProps {
  /** Missing for a new group. */
  saved?: GroupSummary;
  /** If this rejects, the error is shown under the name. */
  onSubmit: (name: string, icon: string) => Promise<void>;
}

/** The form for a group's name and icon. */
export function GroupForm({ saved, onSubmit }: GroupFormProps) {
  const { t } = useTranslation();
  const padding = useContentPadding();
  // A saved group without an icon counts as having the default one, so leaving that icon selected
  // isn't a change.
  const savedIcon = saved?.emoji ?? DEFAULT_GROUP_ICON;
  // `saved` only fills the first draft. A later value doesn't overwrite what the user has typed.
  const [typed, setTyped] = useState(saved?.name ?? '');
  const [icon, setIcon] = useState(savedIcon);
  const [error, setError] = useState<string>();
  const [isBusy, run] = useBusy();
  const scroller = useRef<ScrollView>(null);
  const name = trimName(typed);
  // A new group needs only a name, as `saved?.name` is undefined and so differs from it. A group
  // saved as "Maths" with 🎯 needs another name or another icon, and an empty name is refused in
  // both cases.
  const canSubmit = name !== '' && (name !== saved?.name || icon !== savedIcon);

  function submit() {
    if (!canSubmit) return;
    setError(undefined);
    // `run` ignores a second press while the first submit is under way. It needs work that handles
    // its own errors, so the rejection is caught in here.
    run(() =>
      onSubmit(name, icon).catch((failure) => {
        setError(socialErrorText(failure));
        // The error is shown under the name, which is off-screen if all icons are unfolded.
        scroller.current?.scrollTo({ y: 0 });
      }),
    );
  }

  return (
    <ScrollView ref={scroller} contentContainerStyle={padding} keyboardShouldPersistTaps="handled">
      <KeyboardLift style={styles.form}>
        <Input
          autoFocus={!saved}
          label={t('social.create.nameLabel')}
          placeholder={t('social.create.namePlaceholder')}
          maxLength={GROUP_NAME_MAX_LENGTH}
          value={typed}
          error={error}
          onChangeText={(text) => {
            setTyped(text);
            // The error was about the text before this change, so it goes as soon as the user
            // types.
            setError(undefined);
          }}
        />
        <Text variant="label" color="textSecondary">
          {t('social.create.iconLabel')}
        </Text>
        <EmojiGrid
          label={t('social.create.iconLabel')}
          choices={GROUP_ICONS}
          chosen={icon}
          onChoose={setIcon}
        />
        <Button
          full
          label={t(saved ? 'social.privacy.save' : 'social.create.submit')}
          disabled={!canSubmit}
          loading={isBusy}
          onPress={submit}
          style={styles.button}
        />
      </KeyboardLift>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ form: { gap: space.md }, button: { marginTop: space.md } });
