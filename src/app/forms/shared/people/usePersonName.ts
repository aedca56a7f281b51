import { useRef } from 'react';

import { useLoad } from '@/common/components/load/useLoad';
import { type Person, tenGiangVien } from '@/core/utils/person';

import type { People } from './people';

export type KnownPerson = Person & { ssoId?: string | null };

/** Forms hold people by their id; older ones hold a record with it. */
export type HeldPerson = string | { ssoId?: string | null } | null;

/** The name of the person whom a form holds: empty until it is known, and when nobody has the id. */
export function usePersonName<One extends KnownPerson>(people: People<One>, held?: HeldPerson) {
  const ssoId = typeof held === 'object' ? held?.ssoId : held;
  // The record of a person who was just picked is at hand: no call for the name.
  const known = useRef<One>(undefined);
  const load = async () => {
    if (!ssoId) return '';
    if (known.current?.ssoId === ssoId) return tenGiangVien(known.current);
    const person = await people.find('ssoId', ssoId);
    return person === null ? '' : person && tenGiangVien(person);
  };
  const { data, isLoading } = useLoad(load, [people, ssoId]);
  return {
    name: data ?? '',
    isLoading: isLoading && !!ssoId,
    remember: (person: One) => {
      known.current = person;
    },
  };
}
