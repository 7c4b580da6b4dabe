import { mapValues } from 'es-toolkit/object/mapValues'
import { isPlainObject } from 'es-toolkit/predicate'

type Row = { id?: string | number; [member: string]: unknown }

/** Identifies a row that has no id yet. New products and targets have nothing of the kind. */
const nameOf = ({ memberId, insuranceType, name }: Row) => memberId ?? insuranceType ?? name

/** Answers with the ids under which the server has saved them, so that they don't go out as new ones again. */
export function takeIds<Answers>(answers: Answers, saved: unknown): Answers {
  if (Array.isArray(answers)) return (Array.isArray(saved) ? takeRowIds(answers, saved) : answers) as Answers
  if (!isPlainObject(answers) || !isPlainObject(saved)) return answers
  return mapValues(answers, (member, name) => takeIds(member, saved[name])) as Answers
}

function takeRowIds(rows: Row[], saved: Row[]): Row[] {
  const free = saved.filter(({ id }) => !id || !rows.some((row) => row.id === id))
  return rows.map((row) => {
    if (row.id) return row
    const name = nameOf(row)
    const place = free.findIndex((each) => name === undefined || nameOf(each) === name)
    if (place < 0) return row
    const [match] = free.splice(place, 1)
    return { ...takeIds(row, match), ...(match?.id && { id: match.id }) }
  })
}
