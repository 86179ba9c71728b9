import { showDate } from '../../../../components/datepicker/dates';
import { diallingCode } from '../../../../components/Options/choices';
import { registration } from '../../../../flows/registration/registration';
import { ReviewDetails as Review, type Ends } from '../../../../flows/registration/ReviewDetails';
import { useForm } from '../../../../forms/useForm';
import { useActions } from '../../requests';

/** Closes the sign-up with what the visitor has said of themselves. */
export function ReviewDetails(ends: Ends) {
  const { values } = useForm(registration);
  const { DealerRegistrationSubmit } = useActions();
  const { acctype, fname, mname, lname, bdate, email, address, country, mobile, code } = values;
  return (
    <Review
      {...ends}
      packageType={acctype}
      owner={{
        lastname: lname,
        firstname: fname,
        middlename: mname,
        birthdate: showDate(bdate, 'YYYY-MM-DD'),
        zipcode: '0000',
        mobileno: `0${mobile}`,
        email,
        address,
        m_code: code,
        c_code: country.cca2,
      }}
      mobile={diallingCode(country) + mobile}
      isWhole={acctype !== 'Retailer'}
      submit={DealerRegistrationSubmit}
    />
  );
}
