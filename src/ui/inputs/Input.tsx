import { type Ref, useId, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import { useTheme } from '@/core/theme';
import { radius, space, stroke, useText } from '@/core/tokens';
import { fieldProps } from '@/platform/control';
import { textStart } from '@/platform/textStart';
import { fieldSubmitted } from '../doubleTap';
import { type GlyphName, Icon } from '../Icon';
import { Live } from '../Live';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { usePresses } from '../usePresses';

interface InputProps extends Omit<TextInputProps, 'placeholderTextColor'> {
  label?: string;
  helper?: string;
  /** An error text. Unless it is empty, it replaces `helper` and turns the field red. */
  error?: string;
  /** Turns the field red without an error text. */
  invalid?: boolean;
  /** The border colour of an invalid field. By default the theme's red. */
  invalidColor?: string;
  leadingIcon?: GlyphName;
  trailingIcon?: GlyphName;
  onTrailingPress?: () => void;
  trailingLabel?: string;
  size?: 'md' | 'sm';
  /** The style of the text, not of the box around it. */
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}

/** A text field with its label, and a line of help or an error below it. */
export function Input(props: InputProps) {
  const { label, helper, error, invalid = !!error, leadingIcon, trailingIcon, ...rest } = props;
  const { onTrailingPress, trailingLabel, invalidColor, size, style, ref, ...given } = rest;
  const field = fieldProps(given);
  const { onSubmitEditing: submit } = field;
  const carryOut = usePresses();
  const { colors } = useTheme();
  const text = useText();
  const [focused, setFocused] = useState(false);
  const helpId = useId();
  const trailing = trailingIcon && <Icon name={trailingIcon} size={18} color="textTertiary" />;
  return (
    <View>
      {label ? (
        <Text variant="label" style={styles.label}>
          {label}
        </Text>
      ) : null}
      <View
        style={[
          styles.box,
          {
            backgroundColor: colors.surface,
            borderColor: invalid ? (invalidColor ?? colors.danger) : focused ? colors.accent : colors.border,
          },
        ]}
      >
        {leadingIcon && <Icon name={leadingIcon} size={18} color="textTertiary" />}
        <TextInput
          accessibilityLabel={label}
          accessibilityHint={error || helper}
          aria-describedby={error || helper ? helpId : undefined}
          aria-invalid={invalid}
          {...field}
          ref={ref}
          onSubmitEditing={
            submit &&
            ((event) =>
              carryOut(() => {
                fieldSubmitted();
                return submit(event);
              }))
          }
          onFocus={(event) => {
            setFocused(true);
            field.onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            field.onBlur?.(event);
          }}
          placeholderTextColor={colors.textTertiary}
          cursorColor={colors.accent}
          selectionColor={colors.accentBorder}
          style={[
            text.input,
            textStart,
            styles.field,
            // The vertical padding is on the text field and not on the box, so that a tap anywhere in the
            // box's height reaches the field.
            { color: colors.text, paddingVertical: size === 'sm' ? space.sm : space.md },
            style,
          ]}
        />
        {trailing && onTrailingPress ? (
          <Touchable onPress={onTrailingPress} hitSlop={8} aria-label={trailingLabel}>
            {trailing}
          </Touchable>
        ) : (
          trailing
        )}
      </View>
      <Live>
        {error ? (
          <Text nativeID={helpId} variant="caption" color="danger" style={styles.help}>
            {error}
          </Text>
        ) : null}
      </Live>
      {!error && helper ? (
        <Text nativeID={helpId} variant="caption" color="textSecondary" style={styles.help}>
          {helper}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: space.sm },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    borderRadius: radius.sm,
    borderWidth: stroke.thin,
  },
  field: { flex: 1, minWidth: 0, paddingHorizontal: 0, outlineStyle: 'solid', outlineWidth: 0 },
  help: { marginTop: space.xs + 2 },
});
