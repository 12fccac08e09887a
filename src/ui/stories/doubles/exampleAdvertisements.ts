/*
 * Makes literal advertisements of devices that offer the provisioning service, for stories that
 * list them.
 */
import { ServiceUUID } from '@/link/scan/ServiceUUID';

/**
 * The service data is the same up to lastByte, so these two hex digits are what tells the entries'
 * data apart.
 */
const advertisement = (id: string, name: string, lastByte: string) => ({
  id: `DEMO-${id}`,
  name,
  localName: '',
  rssi: 0,
  serviceUUID: ServiceUUID.provision,
  serviceData: `7D44BBA3FC7B294BB7B0121755C611${lastByte}0000`,
  manufacturerData: null,
});

/** Devices that wait to be added to a network. */
export const exampleAdvertisements = [
  advertisement('spot', 'Orvanta LED W10FFFFF8', '11'),
  advertisement('ctl', 'Orvanta LED MW10FFFFFA', '12'),
  advertisement('rgb', 'Orvanta LED RGB10FFFFFB', '13'),
  advertisement('q4', 'Q4MW10FFFFF9', '19'),
];
