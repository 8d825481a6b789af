import { CameraView } from 'expo-camera'
import { StyleSheet } from 'react-native'
import type { ScannerProps } from './types'

export const Scanner = ({ onRead, onFail }: ScannerProps) => (
  <CameraView style={StyleSheet.absoluteFill} onBarcodeScanned={({ data }) => onRead(data)} onMountError={onFail} />
)
