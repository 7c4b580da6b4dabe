/*
 * Shows fixed rules as two titled sections, with a picture of a table as the child of MethodPage.
 * Nothing is loaded, so a change of the rules means a change of these texts or of the picture.
 */
import { StyleSheet } from 'react-native'
import { Image } from '@/components/basics'
import { dimensions, images } from '@/res'
import { MethodPage } from '../MethodPage'
import { FAP_ASSESSMENT_METHOD } from './fapAssessRoute'

/**
 * The line breaks in these template strings are part of the text, and indenting a line would add
 * spaces to it.
 */
const fapRules = `1、每月考核：每月15号之前入职的，当月开始考核；15号之后入职的，次月开始考核，入职当月业绩计入考核月。
2、业绩标准：季度累计月均交易规模>100万，即季度内已过月份的累计月均不低于100万。`

const faoRules = `1、试用期每月考核：每月15号之前入职的，当月开始考核；15号之后入职的，次月开始考核，入职当月业绩计入考核月。
2、试用期业绩标准：季度累计月均交易规模≥100万，即季度内已过月份的累计月均不低于100万。
3、试用期考核安排：
①未达成“季度累计月均”标准的，若同时未达成FAP考核标准则淘汰，否则降级为FAP；
②连续六个月的定级考核均未达到“1级FAO”的，按照①处理。
4、满足季度快速晋升标准的，可提前转正。
5、转正后的季度定级考核，按照《基本法2.0升级版》的考核办法执行：`

/** The assessment rules for advisors who are paid by level. */
function FapAssessmentMethodScreen() {
  const sections = [
    { title: '一、FAP考核说明', text: fapRules },
    { title: '二、FAO考核说明：', text: faoRules },
  ]
  return (
    <MethodPage sections={sections}>
      <Image source={images.icAssessmentMethodNew} resizeMode="contain" style={styles.table} />
    </MethodPage>
  )
}

/**
 * The height follows from the width: with an `sw` of 390 the picture gets 350 by 220.5.
 */
const WIDTH = dimensions.sw - 40

const styles = StyleSheet.create({ table: { width: WIDTH, height: WIDTH * 0.63, marginTop: -10 } })

export const STACK_CONFIG = { name: FAP_ASSESSMENT_METHOD, component: FapAssessmentMethodScreen }
