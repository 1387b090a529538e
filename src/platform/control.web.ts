import type { GestureResponderEvent, PressableProps, ViewProps } from 'react-native';
import type { ControlAction } from './control';

/** The browser's toolkit lets the space bar press buttons only, and a button is "pressed", never "selected". */
export function controlProps(props: PressableProps): PressableProps {
  const { 'aria-selected': selected, ...rest } = props;
  if (props.role === 'button') {
    const button = { ...rest, 'aria-pressed': selected };
    return button;
  }
  const other = {
    ...props,
    onKeyDown(event: GestureResponderEvent & { key: string }) {
      if (event.key !== ' ' || props.disabled) return;
      event.preventDefault();
      event.stopPropagation();
      props.onPress?.(event);
    },
  };
  return other;
}

export function actionProps(actions: readonly ControlAction[]): ViewProps {
  const props = {
    tabIndex: 0 as const,
    'aria-keyshortcuts': actions.map(({ key }) => key).join(' '),
    onKeyDown(event: GestureResponderEvent & { key: string }) {
      const action = actions.find(({ key }) => key === event.key);
      if (!action) return;
      event.preventDefault();
      action.run();
    },
  };
  return props;
}

export function hiddenProps(hidden: boolean): ViewProps {
  const props: ViewProps & { inert: boolean } = { inert: hidden };
  return props;
}
