import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { useParams } from '../../navigation/useParams';

/** A wizard is one route, whose parameter names the step that shows: so that anyone can open it there. */
export interface WizardParams {
  indexScreen?: number;
  /** of the new account, which the last step tells of */
  username?: string;
}

export function useStep() {
  const { indexScreen = 0, username = '' } = useParams<WizardParams>();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return {
    indexScreen,
    username,
    setIndexScreen: (step: number, created?: string) =>
      navigation.setParams({ indexScreen: step, username: created }),
  };
}
