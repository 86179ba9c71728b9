import { showDate } from '../../../../components/datepicker/dates';
import { diallingCode } from '../../../../components/Options/choices';
import { registration } from '../../../../flows/registration/registration';
import { ReviewDetails as Review, type Ends } from '../../../../flows/registration/ReviewDetails';
import { useForm } from '../../../../forms/useForm';
import { useActions } from '../../requests';
import { visitor } from '../../visitor';

/** Closes the sign-up with what the visitor has said of themselves. */
export function ReviewDetails(ends: Ends) {
  const { birthdate, mobileno } = useForm(registration).values;
  const { acctype, country } = useForm(visitor).values;
  const { DealerRegistrationSubmit } = useActions();
  return (
    <Review
      {...ends}
      packageType={acctype}
      known={{
        birthdate: showDate(birthdate, 'YYYY-MM-DD'),
        zipcode: '0000',
        mobileno: `0${mobileno}`,
        c_code: country.cca2,
      }}
      mobile={diallingCode(country) + mobileno}
      submit={DealerRegistrationSubmit}
    />
  );
}
