import { StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';

import { AccessLevel, type AccessLabel } from '../../access';
import { ImgResource, type PictureKey } from '../../components/ImgResource';
import { ServiceTile } from '../../components/ServiceTile';
import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';
import { showAlert } from '../../platform/alert';
import { textScaleOf } from '../../platform/textScale';
import { useStore } from '../../store/store';

export interface Service<Name extends string = string> {
  name: Name;
  category?: string;
  /** the label whose flag counts, where it isn't the name */
  access?: string;
  /** its picture, where the grid has no table of them */
  icon?: PictureKey;
  /** where this one leads, and its picture, whatever the grid's tables tell */
  route?: Route;
  picture?: ImageSourcePropType;
  /** shown where that picture doesn't load */
  standIn?: ImageSourcePropType;
  /** Lets this one stand free among framed tiles. */
  hasBadge?: boolean;
  /** shown at the picture, unless it is 0 */
  count?: number;
}

/** Whatever is drawn by name must stand in all tables that the grid is given: else it doesn't compile. */
export interface ServiceGridProps<Name extends string> {
  services: readonly Service<Name>[];
  icon?: (name: NoInfer<Name>) => ImageSourcePropType | undefined;
  /** Where each name leads. A service without a route is still to come, and says so. */
  routes?: Readonly<Record<NoInfer<Name>, Route | undefined>>;
  /** Told a tile's name, instead of opening its service. */
  onChoose?: (name: NoInfer<Name>) => void;
  /** Makes the grid a choice, of which this one is marked. */
  chosen?: string;
  /**
   * What becomes of services that the member's flags refuse. Without it nobody asks the flags. Labels that the
   * access table lacks would always be left out.
   */
  refused?:
    'notice' | ([Name] extends [AccessLabel] ? 'leftOut' : `access.ts lacks ${Exclude<Name, AccessLabel>}`);
  columns?: number;
  /** Shows free-standing tiles, each with its picture on a badge. */
  hasBadges?: boolean;
}

export function ServiceGrid<Name extends string>({
  services,
  icon,
  routes,
  onChoose,
  chosen,
  refused,
  columns = 4,
  hasBadges,
}: ServiceGridProps<Name>) {
  const flags = useStore(({ login }) => login.session.USER_ACCESS_LEVEL) ?? {};
  const access = ({ name, category, access: label = name }: Service<Name>) =>
    AccessLevel(label, flags, category);
  const shown = refused === 'leftOut' ? services.filter(access) : services;

  // Names need some room, more so in large letters.
  const most = Math.max(2, Math.floor(useWindowDimensions().width / (88 * textScaleOf(11))));
  const isChoice = chosen !== undefined;

  function press(service: Service<Name>) {
    const route = service.route ?? routes?.[service.name];
    if (refused && access(service) === false) {
      showAlert('Notice', 'This service is not available to your account.');
    } else if (onChoose) {
      onChoose(service.name);
    } else if (route) {
      NavigationService.navigate(...route);
    } else {
      showAlert('Notice', 'This service will be available soon.');
    }
  }

  return (
    <View role={isChoice ? 'radiogroup' : undefined} style={styles.grid}>
      {shown.map((service, index) => (
        <View
          key={index}
          style={[styles.cell, hasBadges && styles.lowCell, { width: `${100 / Math.min(columns, most)}%` }]}
        >
          <ServiceTile
            name={service.name}
            picture={service.picture ?? icon?.(service.name) ?? ownPicture(service)}
            standIn={service.standIn}
            hasBadge={service.hasBadge ?? hasBadges}
            count={service.count}
            isChosen={isChoice ? service.name === chosen : undefined}
            onPress={() => press(service)}
          />
        </View>
      ))}
    </View>
  );
}

const ownPicture = ({ icon }: Service) => icon && ImgResource.get(icon);

const gap = 4;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -gap },
  cell: { minHeight: 100, padding: gap },
  lowCell: { minHeight: 94 },
});
