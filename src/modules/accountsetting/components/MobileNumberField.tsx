import { StyleSheet, View } from 'react-native';

import { AnimatedInputAccSetting } from '../../../components/inputs/AnimatedInputAccSetting';
import type { TextFieldProps } from '../../../components/inputs/FloatingInput';
import { IconInputDropdown } from '../../../components/inputs/IconInputDropdown';
import { diallingCode, withoutDiallingCode } from '../../../components/Options/choices';
import { countries, type Country } from '../../../countries';
import { textScale } from '../../../platform/textScale';

interface MobileNumberFieldProps extends TextFieldProps {
  country: Country;
  onChangeCountry: (country: Country) => void;
}

/** Takes a number, beside the dialling code of its country. */
export function MobileNumberField({ country, onChangeCountry, ...number }: MobileNumberFieldProps) {
  return (
    <View style={styles.row}>
      <IconInputDropdown
        label="Country"
        options={countries}
        hasFlag
        hasSearch
        country={country.cca2}
        value={diallingCode(country).slice(1)}
        numberOfLines={1}
        style={styles.country}
        onChangeText={onChangeCountry}
      />
      <AnimatedInputAccSetting
        {...number}
        keyboardType="numeric"
        maxLength={20}
        filter={withoutDiallingCode(country)}
        style={styles.number}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  // On the narrowest phones a third is too little for flag and code.
  country: { width: '33%', minWidth: 108 * textScale },
  // Where it would hide a digit, it has a line of its own.
  number: { flexGrow: 1, flexShrink: 1, flexBasis: 150 * textScale },
});
