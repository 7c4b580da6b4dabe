/** Messages of the sign-in and password screens about a value that they refuse. */
export const tips = {
  wrongPassword: '密码为6-16位，须字母加数字或符号',
  inputWrongPassword: '您输入的密码有误！请输入6–16位密码，须为字母加数字或符号的组合。',
  inputCorretPhone: '请输入格式正确的手机号',
  inputImageCode: '请先输入图形验证码',
  differentPassword: '两次密码输入不一样',
  sameOldNewPassword: '新密码不能与原密码相同',
} as const

/** Messages of lists and pages that are empty, have failed or are at their end. */
export const texts = {
  defaultNoNetwork: '似乎网络在开小差，请稍后再试哦～',
  defaultNoData: '暂无数据',
  networkErrorToLoadMore: '似乎网络在开小差，点击继续加载',
  networkErrorToReload: '似乎网络在开小差，点击重新加载',
  dragToLoadMore: '上拉加载更多',
  noMoreData: '暂无更多内容',
} as const
