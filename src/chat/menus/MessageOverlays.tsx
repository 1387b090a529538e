/*
 * Shows what the viewer can open from a message and hands each choice to `visit`. The screen state
 * holds a separate field for the selection, the confirmation, the reactions and the photo, and
 * each part is rendered only while its field is set. Reporting and blocking start in the menu with
 * `visit.ask`, and the action runs through `visit.runConfirm` once the viewer confirms.
 */
import { t, useTranslation } from '@/core/i18n';
import { ConfirmModal, HeaderMenu } from '@/ui';
import { senderName } from '../names';
import { PhotoViewer } from '../photos/PhotoViewer';
import type { ChatConfirm } from '../screen/state';
import { usePeople, useScreenState, useView, type Visit } from '../screen/visit';
import { reactionsOf } from '../timeline/rows';
import { ReactionsSheet } from './ReactionsSheet';

/**
 * Builds the texts of the confirmation. Blocking and unblocking share the last return, which puts
 * `kind` into the translation keys: `block` gives `chat.blockTitle`, `chat.blockBody` and
 * `chat.blockShort`. A new kind therefore needs these three texts or its own branch.
 */
function questionOf({ kind, pieces }: ChatConfirm, name: string) {
  if (kind === 'delete') {
    // An album is deleted as a whole: three pieces get the album text, a single one the normal
    // text.
    const message = t(pieces.length > 1 ? 'chat.deleteAlbumBody' : 'chat.deleteBody');
    return { title: t('chat.deleteTitle'), message, confirmLabel: t('chat.deleteShort') };
  }
  if (kind === 'report') {
    return { title: t('chat.reportTitle'), message: t('chat.reportBody'), confirmLabel: t('chat.report') };
  }
  return {
    title: t(`chat.${kind}Title`, { name }),
    message: t(`chat.${kind}Body`),
    confirmLabel: t(`chat.${kind}Short`),
  };
}

/**
 * Everything that opens from a message, except for the `ReactionBar`: the message's menu, confirmations, the
 * list of reactions and the photo viewer.
 */
export function MessageOverlays({ visit }: { visit: Visit }) {
  const { t } = useTranslation();
  // Selects the whole state, so this component follows each change of it, not just one field.
  const state = useScreenState(visit, (all) => all);
  const { selection, confirm, sheet, viewer } = state;
  const people = usePeople(visit);
  const isBlocked = useView(visit, (view) => view.me?.blocked.includes(selection?.m.sender ?? ''));
  // Serves as translation key and as the kind for `visit.ask`, so it has to match a kind that
  // `questionOf` can word. Until `me` is loaded, `isBlocked` is undefined and the menu offers to
  // block.
  const blocking = isBlocked ? 'unblock' : 'block';
  // The confirmation takes the sender from `confirm.m` instead of `selection`, so its name doesn't
  // change if the selection does. Cancelling clears only `confirm`.
  return (
    <>
      {selection && (
        <HeaderMenu
          visible={state.open === 'messageMenu'}
          onClose={visit.close}
          items={[
            {
              icon: 'flag-outline',
              label: t('chat.report'),
              destructive: true,
              onPress: () => visit.ask('report', selection),
            },
            {
              icon: 'account-cancel-outline',
              label: t(`chat.${blocking}`, { name: senderName(people, selection.m.sender) }),
              destructive: !isBlocked,
              onPress: () => visit.ask(blocking, selection),
            },
          ]}
        />
      )}
      {confirm && (
        <ConfirmModal
          visible
          {...questionOf(confirm, senderName(people, confirm.m.sender))}
          isDanger={confirm.kind !== 'unblock'}
          confirming={state.isBusy}
          onConfirm={() => visit.runConfirm(confirm)}
          onCancel={() => visit.set({ confirm: undefined })}
        />
      )}
      {sheet && (
        <ReactionsSheet
          reactions={reactionsOf(sheet.pieces)}
          initialEmoji={sheet.emoji}
          people={people}
          onRemoveMine={() => visit.removeOwnReactions(sheet)}
          onClose={() => visit.set({ sheet: undefined })}
        />
      )}
      {viewer && (
        <PhotoViewer
          uri={viewer.uri}
          isSaving={state.isSaving}
          note={state.viewerNote}
          onSave={() => visit.savePhoto(viewer.uri, viewer.m.image?.name ?? '')}
          onClose={() => visit.set({ viewer: undefined })}
        />
      )}
    </>
  );
}
