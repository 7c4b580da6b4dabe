import type { CustomerMemberRow } from '@/core/requests/customers'
import { formatDate } from '@/platform/dates'
import { type Figure, readFigure } from '@/platform/money'
import { isValidMobilePhone } from '@/platform/validators'

/** A friend as the friends list knows them. Amounts and counts stay as the server sends them, in yuan. */
export type CustomerListItem = ReturnType<typeof itemToCustomer>

const readText = (value: Figure) => String(value ?? '')
const isSet = (flag: Figure) => String(flag) === '1'

export function itemToCustomer(row: CustomerMemberRow) {
  const name = readText(row.USER_CNAME)
  return {
    // Friends without a proved identity have only the id of their invitation.
    userId: readText(row.CUSTOMER_USER_ID || row.BEITUIJIAN_USERID),
    // The server sends the phone number until the friend has given a name.
    userName: name && !isValidMobilePhone({ value: name }) ? name : '- -',
    phoneNum: readText(row.PHONE_NUM),
    registerTime: row.REGIST_TIME ? formatDate(row.REGIST_TIME) : '',
    remark: readText(row.remark),
    onlyOffline: readFigure(row.ONLY_OFFLINE) ?? 0,
    idCardNo: readText(row.CUSTOMER_IDCARD_NO),

    canAdjust: isSet(row.CAN_ADJUST),
    idcardFlag: isSet(row.IDCARD_FLAG),
    followUpFlag: isSet(row.FOLLOW_UP_FLAG),
    retrieveFlag: isSet(row.RETRIEVE_FLAG),
    wqytgFlag: isSet(row.WQYTG_FLAG),

    fundStock: row.FUND_STOCK_AMOUNT,
    totalInCome: row.TOTAL_INCOME,
    publiclyGroupStockAmount: row.PUBLICLY_GROUP_STOCK_AMOUNT,
    totalHoldIncome: row.TOTAL_HOLD_SHOUYI,
    dzfhjCunliangAmount: row.DZFHJ_CUNLIANG_AMOUNT,
    dzfhjTotalInCome: row.DZFHJ_TOTAL_INCOME,
    stockAmount: row.STOCK_AMOUNT,
    stockProductNum: row.STOCK_PRODUCT_NUM,
    allInvestAmount: row.ALL_INVEST_AMOUNT,
    trvcun: row.TRV_CUN,
    jvjcun: row.JVJ_CUN,
    tillcun: row.TILL_CUN,
    hjcun: row.HJ_CUN,
    cvxlCunliang: row.CVXL_CUNLIANG,
    ozxlCunliang: row.OZXL_CUNLIANG,
    dkxlCunliang: row.DKXL_CUNLIANG,
    hqwxlCunliang: row.HQWXL_CUNLIANG,
    pGroupMonthBuyAmount: row.P_GROUP_MONTH_BUY_AMOUNT,
    hjInvestAmount: row.HJ_INVEST_AMOUNT,
    fhjInvestAmount: row.FHJ_INVEST_AMOUNT,
    pGroupMonthRedeemAmount: row.P_GROUP_MONTH_REDEEM_AMOUNT,
    hjRedeemAmount: row.HJ_REDEEM_AMOUNT,
    fhjRedeemAmount: row.FHJ_REDEEM_AMOUNT,
    aipAmount: row.AIP_AMOUNT,
    aipCount: row.AIP_COUNT,

    hotValue: readText(row.HOT_VALUE),
    satisfaction: readText(row.SATISFACTION),
    /** "1" rising, "-1" falling. */
    satisfactionType: readText(row.SATISFACTION_TYPE),
    levelName: readText(row.LEVEL_NAME),

    // These aren't shown in the list.
    useableAmount: row.USEABLE_AMOUNT,
    kqtStock: row.KQT_STOCK_AMOUNT,
    jvStock: row.JV_STOCK_AMOUT,
    investThisMonth: row.INVEST_AMOUNT_MONTH,
    planPayAmount: row.FUTURE_PAY_AMOUNT,
    qsInvestAmount: row.QS_INVEST_AMOUNT,
    qsRedeemAmount: row.QS_REDEEM_AMOUNT,
    transferAmount: row.TRANSFER_AMOUNT,
    unPayAmount: row.UN_PAY_AMOUNT,
    payAmount: row.PAYED_AMOUNT,
    cvStock: row.CV_CUNLIANG,
    trvStock: row.TRV_CUNLIANG,
    cvchishou: row.CV_CHISHOU,
    isFirstYear: row.IS_SHOUNIAN,
    clzhInvestAmount: row.CLZH_INVEST_AMOUNT,
    clzhRedeemAmount: row.CLZH_REDEEM_AMOUNT,
    clzhHistoryAmount: row.CLZH_HIS_INVEST_AMOUNT,
    cvqgCunliang: row.CVQG_CUNLIANG,
    cvqgChishou: row.CVQG_CHISHOU,
    cvqgIsShounian: row.CVQG_IS_SHOUNIAN,
    visitCount: row.VISIT_COUNT,
    smCun: row.SM_CUN,
    jjsCun: row.JJS_CUN,
    ggCunliang: row.CVGG_CUNLIANG,
    ggChishou: row.CVGG_CHISHOU,
    ggIsFirstYear: row.CVGG_IS_SHOUNIAN,
    dkyfCunliang: row.DKYF_CUNLIANG,
    dkyfChishou: row.DKYF_CHISHOU,
    cvwjCunliang: row.CVWJ_CUNLIANG,
    cvwjChishou: row.CVWJ_CHISHOU,
    cvjqCunliang: row.CVJQ_CUNLIANG,
    cvjqChishou: row.CVJQ_CHISHOU,
    dkaxCunliang: row.DKAX_CUNLIANG,
    dkaxChishou: row.DKAX_CHISHOU,
    userCnameOrder: row.USER_CNAME_ORDER,
    promoCode: row.promoCode,
    invalidDateStr: row.INVALID_DATE_STR,
  }
}
