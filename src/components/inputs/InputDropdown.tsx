import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text } from 'react-native';

import { inRow } from '../boxes';
import { Colors } from '../Colors';
import { CountryFlag } from '../CountryFlag';
import type { PictureKey } from '../ImgResource';
import { choiceName, type Choice } from '../Options/choices';
import type { Options } from '../Options/Option';
import { Picture } from '../Picture';
import { ChoiceControl } from './ChoiceControl';
import { LabelledBox, type BoxProps } from './LabelledBox';

export interface InputDropdownProps<T extends Choice> extends BoxProps, Options<T> {
  /** the current choice, or what the field shows of it */
  value?: NoInfer<T> | string;
  onChangeText: (option: T) => void;
  disabled?: boolean;
  /** A country's two-letter code: the field shows its flag, and `value` as a dialling code. */
  country?: string;
  icon?: PictureKey;
  iconColor?: string;
  numberOfLines?: number;
  isLabelHidden?: boolean;
}

/** Takes one choice from a list, which opens in a sheet. */
export function InputDropdown<T extends Choice>(props: InputDropdownProps<T>) {
  const { value = '', country, icon, iconColor = Colors.text11 } = props;
  const name = choiceName(value);
  const text = country ? `+${name} ` : name;
  return (
    <LabelledBox {...props} isOpenedByLabel>
      {({ style, ...control }, use) => (
        <ChoiceControl
          {...props}
          {...use}
          control={{ ...control, style: [style, styles.control] }}
          text={text}
        >
          {icon && <Picture name={icon} style={styles.icon} />}
          {country && <CountryFlag country={country} />}
          <Text
            numberOfLines={props.numberOfLines}
            style={[styles.text, !text && styles.placeholder, props.inputStyle]}
          >
            {text || props.placeholder}
          </Text>
          <MaterialIcons name="expand-more" size={20} color={iconColor} />
        </ChoiceControl>
      )}
    </LabelledBox>
  );
}

const styles = StyleSheet.create({
  control: inRow,
  icon: { width: 20, height: 20, marginRight: 20 },
  text: { flex: 1, marginVertical: 6, fontFamily: 'Roboto', fontSize: 14, color: Colors.text7 },
  placeholder: { color: Colors.text9 },
});
