/*
 * Shows at most one dialog about the group, picked by `actions.dialog`: the choices for a member,
 * the form for reporting one, or a question before a bigger step. The dialogs hold no open or
 * closed state, so each is `visible` for as long as it is rendered. Their buttons call back into
 * `actions`, whose `isBusy` disables the rows or shows progress while something runs.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { personName } from '@/groups/people';
import type { GroupSummary } from '@/groups/records';
import { canRemove, canSetRole, REPORT_NOTE_MAX_LENGTH } from '@/groups/rules';
import { AppPickerDialog, Button, ConfirmModal, Input, ListRow } from '@/ui';
import type { Confirmation, GroupActions, Target } from './useGroupActions';

interface Props {
  group: GroupSummary;
  actions: GroupActions;
}

export function GroupDialogs(props: Props) {
  const { dialog } = props.actions;
  // Nothing stays mounted without a dialog, so a half-written report is dropped on closing.
  if (!dialog) return null;
  if (dialog.kind === 'choices') return <MemberChoices {...props} member={dialog.member} />;
  if (dialog.kind === 'report') return <ReportDialog {...props} member={dialog.member} />;
  // With the two kinds above ruled out, the type of `dialog` narrows to a `Confirmation`. A new
  // kind that isn't one needs its own branch before this line.
  return <GroupConfirm {...props} confirmation={dialog} />;
}

/**
 * What is offered depends on two roles: `group.role` is the user's own and `member.role` is that
 * of the person chosen. Without a role for the member, only reporting is left. Changing the admin
 * role acts at once, whereas removing and reporting go through `actions.ask` first.
 */
function MemberChoices({ group, actions, member }: Props & { member: Target }) {
  const { t } = useTranslation();
  const { role } = member;
  const row = { trailing: null, disabled: actions.isBusy, style: styles.row };
  return (
    <AppPickerDialog visible title={personName(member)} onClose={actions.close}>
      {role && canSetRole(group.role, role) && (
        <ListRow
          {...row}
          divider
          dividerInset="full"
          icon={role === 'admin' ? 'shield-off-outline' : 'shield-account-outline'}
          title={t(role === 'admin' ? 'social.group.removeAdmin' : 'social.group.makeAdmin')}
          onPress={() => actions.toggleAdmin(member)}
        />
      )}
      {role && canRemove(group.role, role) && (
        <ListRow
          {...row}
          divider
          dividerInset="full"
          destructive
          icon="account-remove-outline"
          title={t('social.group.remove')}
          onPress={() => actions.ask({ kind: 'remove', member })}
        />
      )}
      <ListRow
        {...row}
        icon="flag-outline"
        title={t('social.group.report')}
        onPress={() => actions.ask({ kind: 'report', member })}
      />
    </AppPickerDialog>
  );
}

/**
 * Has two steps in one dialog. The first two reasons are sent with a single tap, while the third
 * sets `text` to an empty string, which swaps the list for the input. The step is therefore told
 * by `undefined` and not by an empty text, or clearing the input would bring the list back.
 */
function ReportDialog({ actions, member }: Props & { member: Target }) {
  const { t } = useTranslation();
  // Undefined while the list of reasons is shown.
  const [text, setText] = useState<string>();
  // Without `as const`, `'full'` would widen to `string` and lose its literal type.
  const row = { dividerInset: 'full', disabled: actions.isBusy, style: styles.row } as const;
  return (
    <AppPickerDialog
      visible
      liftForKeyboard
      title={t('social.group.reportWhy', { name: personName(member) })}
      onClose={actions.close}
    >
      {text === undefined ? (
        <>
          <ListRow
            {...row}
            divider
            title={t('social.group.reasonFakeTime')}
            onPress={() => actions.report(member, 'fake_time')}
          />
          <ListRow
            {...row}
            divider
            title={t('social.group.reasonNamePhoto')}
            onPress={() => actions.report(member, 'name_photo')}
          />
          <ListRow {...row} title={t('social.group.reasonOther')} onPress={() => setText('')} />
        </>
      ) : (
        <View style={styles.form}>
          <Input
            autoFocus
            multiline
            maxLength={REPORT_NOTE_MAX_LENGTH}
            accessibilityLabel={t('social.group.reasonOther')}
            placeholder={t('social.group.otherPlaceholder')}
            value={text}
            onChangeText={setText}
            style={styles.note}
          />
          <Button
            label={t('chat.send')}
            disabled={text.trim() === ''}
            loading={actions.isBusy}
            onPress={() => actions.report(member, 'other', text.trim())}
          />
        </View>
      )}
    </AppPickerDialog>
  );
}

/**
 * Builds the translation keys from the kind, so `remove` uses `social.group.removeTitle` and
 * `social.group.removeMessage`. A new kind needs both keys. `reset` is the exception, with keys
 * that start with `inviteReset`, no name in the title and no danger style.
 */
function GroupConfirm({ group, actions, confirmation }: Props & { confirmation: Confirmation }) {
  const { t } = useTranslation();
  const { kind } = confirmation;
  // The check goes through `confirmation.kind` because that narrows the type and gives access to
  // `member`. A check of the separate `kind` wouldn't.
  const name = confirmation.kind === 'remove' ? personName(confirmation.member) : group.name;
  return (
    <ConfirmModal
      visible
      title={kind === 'reset' ? t('social.group.inviteResetTitle') : t(`social.group.${kind}Title`, { name })}
      message={t(kind === 'reset' ? 'social.group.inviteResetMessage' : `social.group.${kind}Message`)}
      isDanger={kind !== 'reset'}
      cancelLabel={t('social.group.cancel')}
      confirming={actions.isBusy}
      onCancel={actions.close}
      onConfirm={() => actions.confirm(confirmation)}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 0 },
  form: { gap: space.md },
  note: { minHeight: 96, textAlignVertical: 'top' },
});
