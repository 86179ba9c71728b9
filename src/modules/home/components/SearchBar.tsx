import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, TextInput, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { NavigationService } from '../../../navigation/NavigationService';
import { BackButton } from '../../../navigation/screenOptions';

interface SearchBarProps {
  placeholder: string;
  query: string;
  onChangeQuery: (query: string) => void;
}

export function SearchBar({ placeholder, query, onChangeQuery }: SearchBarProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={styles.bar}>
      <BackButton color={Colors.black} onPress={NavigationService.goBack} />
      <View style={[styles.field, isFocused && styles.focused]}>
        <TextInput
          role="searchbox"
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={Colors.text13}
          style={styles.text}
          value={query}
          onChangeText={onChangeQuery}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          returnKeyType="done"
          autoCorrect={false}
        />
        {query === '' ? (
          <Image source={ImgResource.get('search')} style={styles.icon} resizeMode="contain" />
        ) : (
          <Pressable role="button" aria-label="Clear" style={styles.button} onPress={() => onChangeQuery('')}>
            <MaterialIcons name="cancel" size={22} color={Colors.text13} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingRight: 20 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  field: {
    flex: 1,
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 4,
    borderWidth: 1,
    borderColor: Colors.bg6,
    borderRadius: 14,
    backgroundColor: Colors.bg6,
  },
  focused: { borderColor: Colors.colorPrimary, backgroundColor: Colors.white },
  text: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingVertical: 0,
    paddingLeft: 16,
    fontFamily: 'Poppins',
    fontSize: 14,
    color: Colors.text7,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  icon: { width: 22, height: 22, marginHorizontal: 11 },
});
