import { ChoiceList } from '../../../components/ChoiceList';
import { ImgResource } from '../../../components/ImgResource';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { TabStrip } from '../../../components/TabStrip';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { showAlert } from '../../../platform/alert';
import type { Question } from '../../../store/useRequest';
import type { Insurer, Offer } from '../Insurer';
import { navigate } from '../routes';
import { PolicyItem } from './PolicyItem';

interface PolicyOptionProps<Terms extends object> {
  insurer: Insurer<Terms>;
  offers: readonly Offer[];
  /** asks for them */
  asking: Question<[]>;
  chosen?: Offer;
  onChoose: (offer: Offer) => void;
  columns: number;
  onChangeColumns: (columns: number) => void;
  onNext: () => void;
}

const layouts = [
  { title: 'Grid', picture: ImgResource.get('row_column'), columns: 2 },
  { title: 'List', picture: ImgResource.get('row_vertical'), columns: 1 },
];

/** Offers an insurer's policies or products. */
export function PolicyOption<Terms extends object>({
  insurer,
  offers,
  asking,
  chosen,
  onChoose,
  columns,
  onChangeColumns,
  onNext,
}: PolicyOptionProps<Terms>) {
  const { isKnown } = insurer;
  useOnOpen(asking.ask);
  const isAsking = asking.isBusy && !isKnown;
  const hasFailed = asking.error !== undefined && !isKnown;

  return (
    <SheetScreen
      heading={insurer.heading}
      list={
        <ChoiceList
          // A list can't change its columns.
          key={columns}
          numColumns={columns}
          label={insurer.heading ?? 'Policy Option'}
          rows={offers}
          idOf={({ id }) => id}
          chosen={chosen}
          onChoose={onChoose}
          isLoading={isAsking}
          emptyText={hasFailed ? 'These could not be loaded.' : undefined}
        >
          {(offer) => (
            <PolicyItem
              offer={offer}
              isChosen={offer.id === chosen?.id}
              isWide={columns === 1}
              link={columns === 1 ? insurer.link : 'Details'}
              onPressLink={() => (offer.id === chosen?.id ? insurer.openDetails(offer.id) : onChoose(offer))}
            />
          )}
        </ChoiceList>
      }
      foot={
        <StepButtons
          label={hasFailed ? 'Retry' : 'Next'}
          isBusy={isAsking}
          onNext={() => {
            if (hasFailed) asking.ask();
            else if (chosen) onNext();
            else showAlert('Error!', insurer.unchosen);
          }}
          onCancel={() => navigate('Insurance')}
        />
      }
    >
      <TabStrip
        tabs={layouts}
        active={layouts.find((layout) => layout.columns === columns)}
        onChange={(layout) => onChangeColumns(layout.columns)}
        hasPicturesOnly
      />
    </SheetScreen>
  );
}
