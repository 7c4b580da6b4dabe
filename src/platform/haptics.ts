import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics'

// A phone without a vibration motor refuses; nobody needs to know.
const ignore = () => {}

export function hapticSoft() {
  impactAsync(ImpactFeedbackStyle.Soft).catch(ignore)
}

export function hapticNotificationSuccess() {
  notificationAsync(NotificationFeedbackType.Success).catch(ignore)
}

export function hapticNotificationWarning() {
  notificationAsync(NotificationFeedbackType.Warning).catch(ignore)
}
