import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';

import { ImgResource } from '../../components/ImgResource';
import { Size } from '../../components/letters';
import { ServiceTile } from '../../components/ServiceTile';
import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';
import { showAlert } from '../../platform/alert';
import { textScaleOf } from '../../platform/textScale';
import { useStore } from '../../store/useStore';
import { isOpen } from './access';
import type { ServiceEntry } from './catalogue';

type TileProps = ComponentProps<typeof ServiceTile>;

/** What a tile says of its look goes before what the grid says of all. */
export interface Service<Name extends string = string>
  extends Partial<ServiceEntry<Name>>, Pick<TileProps, 'picture' | 'standIn' | 'hasBadge' | 'count'> {
  name: Name;
  /** where it leads, if not to its row's screen */
  route?: Route;
}

export interface ServiceGridProps<Name extends string> {
  services: readonly Service<Name>[];
  icon?: (name: NoInfer<Name>) => ImageSourcePropType | undefined;
  /** Where this menu leads otherwise than the rows say. A service without a route is still to come, and says so. */
  routes?: Readonly<Partial<Record<NoInfer<Name>, Route>>>;
  /** Told a tile's name, instead of opening its service. */
  onChoose?: (name: NoInfer<Name>) => void;
  /** Makes the grid a choice, of which this one is marked. */
  chosen?: string;
  /** What becomes of services that the member's flags refuse. Without it nobody asks the flags. */
  refused?: 'notice' | 'leftOut';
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
  const shown = refused === 'leftOut' ? services.filter((service) => isOpen(service, flags)) : services;

  // Names need some room, more so in large letters.
  const width = useWindowDimensions().width / textScaleOf(Size.note);
  const count = Math.min(columns, Math.max(2, Math.floor(width / 88)));
  const isChoice = chosen !== undefined;

  function press(service: Service<Name>) {
    const isOwn = routes && service.name in routes;
    const route = isOwn ? routes[service.name] : (service.route ?? routeOf(service));
    if (refused && !isOpen(service, flags)) {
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
        <View key={index} style={[styles.cell, hasBadges && styles.lowCell, { width: `${100 / count}%` }]}>
          <ServiceTile
            name={service.name}
            picture={service.picture ?? icon?.(service.name) ?? ownPicture(service)}
            standIn={service.standIn}
            mark={service.mark}
            hasBadge={service.hasBadge ?? hasBadges}
            count={service.count}
            isNarrow={width / count < 97}
            isChosen={isChoice ? service.name === chosen : undefined}
            onPress={() => press(service)}
          />
        </View>
      ))}
    </View>
  );
}

/** The catalogue has made sure that a stack has the screen. */
function routeOf(service: Service): Route | undefined;
function routeOf({ name, navigator, screen }: Service): readonly [string, object?] | undefined {
  if (!screen) return undefined;
  return navigator ? [navigator, { screen, title: name }] : [screen, { title: name }];
}

const ownPicture = ({ icon }: Service) => icon && ImgResource.get(icon);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: 4, marginHorizontal: -3 },
  cell: { minHeight: 100, paddingVertical: 4, paddingHorizontal: 3 },
  lowCell: { minHeight: 94 },
});
