import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';

import { useParams } from '../../navigation/useParams';

/** A wizard is one route, whose parameter names the step that shows: so that anyone can open it there. */
export interface WizardParams {
  indexScreen?: number;
}

export function useStep() {
  const { indexScreen = 0 } = useParams<WizardParams>();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return { indexScreen, setIndexScreen: (step: number) => navigation.setParams({ indexScreen: step }) };
}
