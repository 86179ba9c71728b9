import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { OpacityAnimated } from '../src/components/animation/OpacityAnimated';
import { TranslateYAnimated } from '../src/components/animation/TranslateYAnimated';
import { BackButton } from '../src/components/BackButton';
import { Button } from '../src/components/Button';
import { CardStrip } from '../src/components/CardStrip';
import { Colors } from '../src/components/Colors';
import { CounterRow } from '../src/components/CounterRow';
import { DashedLine } from '../src/components/DashedLine';
import { DetailRow } from '../src/components/DetailRow';
import { EmptyList } from '../src/components/EmptyList';
import { carrierLogo } from '../src/components/flight/carrierLogo';
import { FlightFacts } from '../src/components/flight/FlightFacts';
import { FlightWay } from '../src/components/flight/FlightWay';
import { ImgResource } from '../src/components/ImgResource';
import { CodeRow } from '../src/components/inputs/CodeRow';
import { SearchField } from '../src/components/inputs/SearchField';
import { Loading } from '../src/components/Loading';
import { MoreLink } from '../src/components/MoreLink';
import { PictureNotice } from '../src/components/PictureNotice';
import { RecordCard } from '../src/components/RecordCard';
import { Refreshing } from '../src/components/Refreshing';
import { RemotePicture } from '../src/components/RemotePicture';
import { SectionHeading } from '../src/components/SectionHeading';
import { ServiceNotice } from '../src/components/ServiceNotice';
import { Strong } from '../src/components/Strong';
import { StepButtons } from '../src/components/StepButtons';
import { StepHeader } from '../src/components/StepHeader';
import { useCountdown } from '../src/components/useCountdown';
import { Specimen, SpecimenPage } from './Specimen';

export function PiecesPage() {
  const [round, setRound] = useState(0);
  const [query, setQuery] = useState('');
  const [code, setCode] = useState('');
  const [adults, setAdults] = useState(1);
  const { seconds, start } = useCountdown();
  return (
    <SpecimenPage>
      <Specimen title="BackButton">
        <BackButton onPress={() => {}} />
      </Specimen>
      <Specimen title="StepHeader">
        <StepHeader active={1} count={3} />
      </Specimen>
      <Specimen title="SearchField">
        <SearchField query={query} onChangeQuery={setQuery} />
      </Specimen>
      <Specimen title="DetailRow">
        <DetailRow label="Total Amount" value="PHP 1,500.00" />
        <DetailRow label="Sent to" value="Maria Clara De Los Santos-Villanueva, Quezon City" />
      </Specimen>
      <Specimen title="RecordCard">
        <RecordCard
          title="VP7300000001"
          badge={<Text>ONGOING</Text>}
          rows={[
            ['Sender ', 'Maria Clara De Los Santos-Villanueva'],
            ['Amount ', '1500.00'],
          ]}
        />
      </Specimen>
      <Specimen title="StepButtons">
        <StepButtons onNext={() => {}} onCancel={() => {}} />
      </Specimen>
      <Specimen title="FlightWay, FlightFacts">
        <FlightWay legs={[leg]} logo={carrierLogo(leg.Carrier)} hasDates />
        <FlightFacts leg={leg} price="1,772.00" />
      </Specimen>
      <Specimen title="a FlightWay back, of two flights">
        <FlightWay legs={[leg, { ...leg, Destination: 'NRT' }]} isReturn />
      </Specimen>
      <Specimen title="Refreshing">
        <Refreshing />
      </Specimen>
      <Specimen title="SectionHeading">
        <SectionHeading title="Sender" />
        <SectionHeading title="Beneficiary">
          <MoreLink label="See all" onPress={() => {}} />
        </SectionHeading>
      </Specimen>
      <Specimen title="ServiceNotice">
        <ServiceNotice title="Send Money via GCash" picture={ImgResource.get('gcash')}>
          <>
            • Allowed transaction is Minimum of <Strong>PHP 100.00</Strong> to Maximum of{' '}
            <Strong>PHP 40,000.00</Strong>
          </>
          <>• FREE OF CHARGE</>
        </ServiceNotice>
        <ServiceNotice title="Information" />
      </Specimen>
      <Specimen title="CodeRow">
        <CodeRow value={code} onChangetext={setCode} counter={seconds} resend={start} isSent={seconds > 0} />
      </Specimen>
      <Specimen title="CardStrip">
        <CardStrip>
          {['First', 'Second', 'Third'].map((name) => (
            <RecordCard
              key={name}
              title={name}
              rows={[['Sender ', 'Maria Clara De Los Santos-Villanueva']]}
            />
          ))}
        </CardStrip>
      </Specimen>
      <Specimen title="CounterRow">
        <CounterRow
          label="Adult"
          hint="12 years old above"
          count={adults}
          onLess={adults > 0 ? () => setAdults(adults - 1) : undefined}
          onMore={() => setAdults(adults + 1)}
        />
      </Specimen>
      <Specimen title="RemotePicture whose address leads nowhere">
        <RemotePicture
          picture={{ uri: '/nowhere.png' }}
          standIn={ImgResource.get('bills')}
          style={styles.picture}
        />
      </Specimen>
      <Specimen title="EmptyList">
        <View style={styles.box}>
          <EmptyList />
        </View>
      </Specimen>
      <Specimen title="PictureNotice">
        <View style={{ height: 380 }}>
          <PictureNotice picture="update" text="This service will be available soon." />
        </View>
      </Specimen>
      <Specimen title="Loading">
        <View style={styles.box}>
          <Loading isLoading />
        </View>
      </Specimen>
      <Specimen title="OpacityAnimated, TranslateYAnimated">
        <View key={round} style={styles.box}>
          <FadingText />
          <TranslateYAnimated>
            <Text>This text rises.</Text>
          </TranslateYAnimated>
        </View>
        <Button label="Again" onPress={() => setRound(round + 1)} />
      </Specimen>
      <Specimen title="DashedLine">
        <DashedLine />
      </Specimen>
      <Specimen title="DashedLine with its dot">
        <DashedLine dashColor={Colors.colorPrimary} style={{ width: 100 }} showDot />
      </Specimen>
      <Specimen title="vertical DashedLine">
        <DashedLine axis="vertical" dashLength={8} dashGap={4} style={{ height: 60 }} />
      </Specimen>
    </SpecimenPage>
  );
}

const leg = {
  Carrier: 'Airasia Zest',
  CarrierID: 'Z2',
  FlightNumber: '767',
  Class: 'K',
  Source: 'MNL',
  Destination: 'CEB',
  DepartureTimeStamp: '2026-03-22T2250',
  ArrivalTimeStamp: '2026-03-23T0010',
  WarningText: 'Fare is non-refundable.',
};

const FadingText = OpacityAnimated(() => <Text>This text fades in.</Text>);

const styles = StyleSheet.create({
  picture: { width: 30, height: 30 },
  box: {
    height: 220,
    marginBottom: 12,
    padding: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.bg6,
  },
});
