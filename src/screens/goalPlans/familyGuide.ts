/** The texts that the introductions to education and pension plans share. */
export const FAMILY_GUIDE = {
  title: '幸福安康计划',
  text: '“幼有所育、老有所养”，自古以来都是每一个中国家庭所需要承担的最基础责任，子女教育和养老费用相对固定且没有弹性，需要早做打算，准备充足。幸福安康计划根据您实际的家庭状况，为您提供多样化的下一代教育和自我养老场景，帮您合理安排，卸下肩上重担。',
}
