import { Text } from 'react-native';

import { styles } from '../styles';

export const Lines = ({ texts }: { texts: string[] }) =>
  texts.map((text) => (
    <Text key={text} style={styles.text2}>
      {text}
    </Text>
  ));
