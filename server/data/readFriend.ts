import { refuse } from '../area'
import { type Friend, findFriend, findFriendByIdCard } from './friends'

/** Finds the friend of a call by id, or by identity card for friends who have never used the app. */
export const readFriend = (id: string | undefined, idCard?: string): Friend =>
  findFriend(id) ?? (idCard ? findFriendByIdCard(idCard) : undefined) ?? refuse('好友不存在')
