/** How a device proves itself while it joins a network; the values stand in the provisioning Start PDU. */
export enum OOBType {
  NoOOB = 0,
  StaticOOB = 1,
  OutputOOB = 2,
  InputOOB = 3,
}
