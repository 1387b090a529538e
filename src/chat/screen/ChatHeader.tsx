/*
 * Draws the chat's top bar in one of two forms, depending on whether the visit has a selected
 * message. Both the selection and the viewer's own record are read from the shared `visit`, and
 * every button except the plain back button acts by calling it. Opening a menu or asking for
 * confirmation only records the wish there; this component renders neither.
 */
import { StyleSheet, View } from 'react-native';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { radius, space } from '@/core/tokens';
import { AppHeader, type GlyphName, goBack, Icon, Touchable, type TouchableProps, useBack } from '@/ui';
import { useScreenState, useView, type Visit } from './visit';

interface HeaderButtonProps extends Pick<TouchableProps, 'haptic' | 'onPress'> {
  icon: GlyphName;
  label: PlainTextKey;
}

function HeaderButton({ icon, label, ...press }: HeaderButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable aria-label={t(label)} style={styles.button} {...press}>
      <Icon name={icon} size={22} />
    </Touchable>
  );
}

/** Shows the group's name and the chat's menu or, while a message is selected, the actions for it. */
export function ChatHeader({ visit, title }: { visit: Visit; title: string }) {
  const selection = useScreenState(visit, (state) => state.selection);
  const me = useView(visit, (view) => view.me);
  // While a message is selected, going back ends the selection instead of leaving the chat.
  useBack(() => void visit.clearSelection(), selection !== undefined);

  // This return has to stay below the hooks, which React needs to be called in the same order on
  // every render.
  if (!selection) {
    const openMenu = () => visit.set({ open: 'chatMenu' });
    const menu = (
      <View style={styles.buttons}>
        <HeaderButton icon="dots-vertical" label="chat.menu" haptic="selection" onPress={openMenu} />
      </View>
    );
    return <AppHeader title={title} onBack={goBack} right={menu} />;
  }

  const { m } = selection;
  // False while `me` isn't loaded, so the header then offers the menu for other people's messages
  // and no deletion.
  const isMine = m.sender === me?.profileId;
  // Anyone may delete their own message. Those of others can be deleted only in a private group,
  // by someone whose role is above or other than 'member'.
  const mayDelete = isMine || (me !== null && !me.isPublic && me.role !== 'member');
  // Saving needs a server name, which is empty until the photo is uploaded, and copying needs
  // text.
  const buttons = (
    <View style={styles.buttons}>
      <HeaderButton icon="reply" label="chat.reply" onPress={() => visit.reply(m)} />
      {m.image?.name ? (
        <HeaderButton icon="download" label="chat.savePhoto" onPress={() => visit.savePhotos(selection)} />
      ) : null}
      {m.text ? <HeaderButton icon="content-copy" label="chat.copy" onPress={() => visit.copy(m)} /> : null}
      {mayDelete && (
        <HeaderButton
          icon="delete-outline"
          label="chat.delete"
          onPress={() => visit.ask('delete', selection)}
        />
      )}
      {!isMine && (
        <HeaderButton
          icon="dots-vertical"
          label="chat.moreActions"
          onPress={() => visit.set({ open: 'messageMenu' })}
        />
      )}
    </View>
  );
  // The title is the number of selected messages, fixed because a selection holds just one.
  return <AppHeader title="1" onBack={visit.clearSelection} right={buttons} />;
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', marginEnd: -space.md },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
