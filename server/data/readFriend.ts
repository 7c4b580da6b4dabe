import { refuse } from '../area'
import { type Friend, findFriend, findFriendByIdCard } from './friends'

/** The friend that a call is about, by id, or by identity card for those who never used the app. */
export const readFriend = (id: string | undefined, idCard?: string): Friend =>
  findFriend(id) ?? (idCard ? findFriendByIdCard(idCard) : undefined) ?? refuse('好友不存在')
