/*
 * Shows two sections of fixed assessment rules on the common method page.
 */
import { MethodPage } from '../MethodPage'
import { WORK_ROOM_METHOD } from './workRoomManagementRoute'

/**
 * Line breaks and spaces inside the template strings are kept, so the continued lines start at the
 * margin.
 */
const sections = [
  {
    title: '一、工作室考评机制',
    text: `1.考评周期：以自然年度为考评周期，当年成立时间不足6个月的不参与考评，其月份并入下一年度一并考评；
2.考评要求：考评周期内满足以下任一条件即为合格：①月均收入不低于1万元；②推荐2单及以上满足集团要求的业务。`,
  },
  {
    title: '二、财富工作室业绩管理：',
    text: `1.由公司内部转型成立的工作室，自离职或转型的次月1日起成立，业绩与考评周期均从该月开始计算；
2.架构搭建完成后，负责人及工作室理财师在分公司指导下完成Orvela权限开通，并归属至正确的工作室架构下，再开通其他业务权限。`,
  },
]

/** The assessment rules for studios. */
function WorkRoomMethodScreen() {
  return <MethodPage sections={sections} />
}

export const STACK_CONFIG = { name: WORK_ROOM_METHOD, component: WorkRoomMethodScreen }
