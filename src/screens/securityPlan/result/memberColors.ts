/** By the members' roles, the server's "0" to "9". */
const memberColors = [
  '#FFDFA7',
  '#658DFF',
  '#5FD6AF',
  '#6AD0FF',
  '#8569FF',
  '#FF9575',
  '#FF7B84',
  '#FF9FBF',
  '#63B256',
  '#FFDC61',
]

export const memberColor = (memberType: string) => memberColors[Number(memberType)] ?? '#E9E9E9'
