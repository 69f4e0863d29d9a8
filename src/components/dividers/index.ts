export { RuleDivider as Divider } from './RuleDivider';
