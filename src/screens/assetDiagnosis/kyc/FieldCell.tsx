import { ChoiceCell, type ChoiceCellProps } from '@/screens/planning/widgets/ChoiceCell'
import { InputCell, type InputCellProps } from '@/screens/planning/widgets/InputCell'
import { useIsEditable } from './Answers'

/** A row with a field, which can only be read once an expert has the order. */
export const FieldCell = (props: InputCellProps) => <InputCell editable={useIsEditable()} {...props} />

/** A row with a value chosen from a wheel, which can only be read once an expert has the order. */
export const PickCell = (props: ChoiceCellProps) => (
  <ChoiceCell showArrow={useIsEditable() && !props.disabled} {...props} />
)
