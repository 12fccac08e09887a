/** What sensors measure, and what they are set by. */
export enum PropertyId {
  MotionSensed = 0x0042,
  MotionThreshold = 0x0043,
  PeopleCount = 0x004c,
  PresenceDetected = 0x004d,
  PresentAmbientLightLevel = 0x004e,
  PresentAmbientTemperature = 0x004f,
  PresentDeviceInputPower = 0x0052,
  PresentDeviceOperatingTemperature = 0x0054,
  PresentIlluminance = 0x0055,
  PresentIndoorAmbientTemperature = 0x0056,
  PresentInputCurrent = 0x0057,
  PresentInputVoltage = 0x0059,
  TimeSinceMotionSensed = 0x0068,
  TimeSincePresenceDetected = 0x0069,
  TotalDeviceEnergyUse = 0x006a,
  PreciseTotalDeviceEnergyUse = 0x0072,
  PowerFactor = 0x0073,
  SensorGain = 0x0074,
  PrecisePresentAmbientTemperature = 0x0075,
  PresentAmbientRelativeHumidity = 0x0076,
  PresentAmbientCarbonDioxideConcentration = 0x0077,
  PresentAmbientVolatileOrganicCompoundsConcentration = 0x0078,
  PresentAmbientNoise = 0x0079,
}

/** The properties in which a node tells about itself. */
export enum GenericUserPropertyKey {
  DeviceFirmwareRevision = 0x000e,
  DeviceSerialNumber = 0x0019,
  /** The version of the bootloader. */
  DeviceSoftwareRevision = 0x001a,
}

/** The settings of a light that controls itself by its sensors. */
export enum LightLCPropertyKey {
  LightControlAmbientLuxLevelOn = 43,
  LightControlAmbientLuxLevelProlong = 44,
  LightControlAmbientLuxLevelStandby = 45,
  LightControlLightnessOn = 46,
  LightControlLightnessProlong = 47,
  LightControlLightnessStandby = 48,
  LightControlRegulatorAccuracy = 49,
  LightControlRegulatorKid = 50,
  LightControlRegulatorKiu = 51,
  LightControlRegulatorKpd = 52,
  LightControlRegulatorKpu = 53,
  LightControlTimeFade = 54,
  LightControlTimeFadeOn = 55,
  LightControlTimeFadeStandbyAuto = 56,
  LightControlTimeFadeStandbyManual = 57,
  LightControlTimeOccupancyDelay = 58,
  LightControlTimeProlong = 59,
  LightControlTimeRunOn = 60,
}

export enum PropertyAccess {
  None = 0,
  Read = 1,
  Write = 2,
  ReadWrite = 3,
}

/** How a sensor makes one value out of several measurements. */
export enum SensorSamplingFunction {
  Unspecified = 0,
  Instantaneous = 1,
  ArithmeticMean = 2,
  RMS = 3,
  Maximum = 4,
  Minimum = 5,
  Accumulated = 6,
  Count = 7,
}

/** What the differences count in which make a sensor report. */
export enum StatusTriggerType {
  /** The unit of the property. */
  Property = 0,
  /** Hundredths of a percent. */
  Percentage = 1,
}
