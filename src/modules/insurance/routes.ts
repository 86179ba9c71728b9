import type { Id } from '../../api/answers';
import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { FederalTerms, HealthTerms, Insured, MalayanTerms, Purchased } from './order';

/** Which policy or product a page describes. */
export interface Described {
  details: Id;
}

export interface InsuranceRoutes {
  Insurance: Plain;

  FPGPAI: Plain;
  FPGDetails: Described;
  FPGSummary: { params: Insured & FederalTerms };
  FPGPending: Purchased;
  /** without the flow around it */
  CoveragePage: Plain;

  Malayan: Plain;
  /** the same as Malayan */
  'Personal Accident': Plain;
  MalayanDetails: Described;
  MalayanSummary: { params: Insured & MalayanTerms };
  MalayanPending: Purchased;

  MaxiCare: Plain;
  MaxiCareDetails: Described;
  MaxiCareSummary: { params: Insured & HealthTerms };
  MaxiCarePending: Purchased;
}

export const { to, navigate } = within('InsuranceNavigator');
