/*
 * Offers the subjects from the settings as chips and reports the name of the one that is pressed.
 * It keeps no choice of its own.
 */
import { StyleSheet, View } from 'react-native';
import { whiteOn } from '@/core/color';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { useSetting } from '@/timer/useSetting';
import { ChoiceChip } from '../ChoiceChip';

interface SubjectChoiceProps {
  /**
   * The subject's name as stored, not its label. If the settings don't contain it, no chip is on.
   */
  chosen: string;
  onChange: (name: string) => void;
}

/** Shows all subjects, of which the user chooses one. */
export function SubjectChoice({ chosen, onChange }: SubjectChoiceProps) {
  const { colors } = useTheme();
  const subjects = useSetting('subjects');
  const labelOf = useSubjectLabel();
  const subjectColors = useSubjectColors();
  return (
    <View style={styles.chips}>
      {subjects.map((name) => {
        // A subject without a colour of its own gets the theme's accent, and the ink is then
        // chosen to suit that fill.
        const color = subjectColors.get(name) ?? colors.accent;
        return (
          <ChoiceChip
            key={name}
            label={labelOf(name)}
            isOn={name === chosen}
            fill={color}
            ink={whiteOn(color)}
            onPress={() => onChange(name)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
