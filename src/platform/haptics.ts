import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics'

// Phones without a vibration motor reject these calls, which doesn't matter.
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
