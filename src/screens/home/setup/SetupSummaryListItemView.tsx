import { Fragment } from 'react';
import { View } from 'react-native';
import {
  CompatIcon,
  ListHeader,
  MaterialListItem,
  observerFC,
  Typography,
  useDrawnColors,
  useToggle,
} from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { categoryColors, type SetupUIController } from '@/devices/store/SetupUIController';
import { useCustomTokens } from '@/ui/color/useCustomTokens';
import { DeviceTypeIcon } from '@/ui/device-icons/DeviceTypeIcon';
import { useOpenDevice } from '@/ui/navigation/useOpenDevice';

type CategorySection = SetupUIController['sectionDataList'][number];

interface SetupSummaryListItemViewProps {
  item: CategorySection;
  /** Its place, which gives it its colour. */
  index: number;
}

/** As wide as a colour circle and as an arrow. */
const CELL = 24;

/** A category with the number of its devices, and on a press what they are. */
export function SetupSummaryListItemView({ item, index }: SetupSummaryListItemViewProps) {
  const tokens = useDrawnColors();
  const colors = useCustomTokens();
  const [isOpen, toggle] = useToggle(false);
  const count = item.data.reduce((sum, { data }) => sum + data.length, 0);
  if (count === 0) return null;
  const color = categoryColors[index];
  const circle = { width: CELL, height: CELL, borderRadius: CELL, backgroundColor: color && colors[color] };
  return (
    <>
      <MaterialListItem
        primary={item.title}
        leftDetail={<View style={circle} />}
        rightDetail={
          <>
            {isOpen ? null : <Typography variant="bodyLarge">{String(count)}</Typography>}
            <CompatIcon
              kind={isOpen ? 'ui/arrowCollapse' : 'ui/arrowExpand'}
              color={tokens['md.sys.color.on-surface-variant']}
            />
          </>
        }
        aria-expanded={isOpen}
        onPress={toggle}
      />
      {isOpen ? <DevicesView subcategories={item.data} /> : null}
    </>
  );
}

function DevicesView({ subcategories }: { subcategories: CategorySection['data'] }) {
  const open = useOpenDevice();
  return subcategories.map(({ title, data }) => (
    <Fragment key={title}>
      {subcategories.length > 1 ? <ListHeader>{title}</ListHeader> : null}
      {data.map((device) => (
        <DeviceRow key={device.id} device={device} onPress={() => open(device)} />
      ))}
    </Fragment>
  ));
}

const DeviceRow = observerFC<{ device: Device; onPress: () => void }>('DeviceRow', ({ device, onPress }) => (
  <MaterialListItem
    primary={device.nameLabel}
    secondary={device.place.roomLabel}
    secondaryProps={{ numberOfLines: 1 }}
    leftDetail={<DeviceTypeIcon deviceType={device.type} useLightIcons={false} size={CELL} />}
    onPress={onPress}
  />
));
