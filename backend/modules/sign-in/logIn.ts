import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import type { Person } from '../../people/person';
