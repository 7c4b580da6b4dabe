import type { CustomerInfo } from '@/core/requests/customerDetail'

/** The friend's groups, and a tag for friends who haven't proved their identity. */
export function friendTags({ groupNames, isVerified }: Pick<CustomerInfo, 'groupNames' | 'isVerified'>): string[] {
  return isVerified ? groupNames : [...groupNames, '未实名']
}

/** "女 · 1988-05-10 · 37岁 · 稳健型", without what isn't known. */
export function personalLine({
  sex,
  birthday,
  age,
  riskAssessmentName,
}: Pick<CustomerInfo, 'sex' | 'birthday' | 'age' | 'riskAssessmentName'>): string {
  return [sex, birthday, age ? `${age}岁` : '', riskAssessmentName].filter(Boolean).join(' · ')
}
