import * as Device from 'expo-device';

/** The manufacturer of the phone, if known. */
export function manufacturer(): string | null {
  return Device.manufacturer;
}

/** 29 stands for Android 10; null elsewhere. */
export const androidApiLevel = (): number | null => Device.platformApiLevel;

export const osVersion = (): string => Device.osVersion ?? '';

export const isEmulator = (): boolean => !Device.isDevice;

export const deviceName = (): string => Device.deviceName ?? '';
