let areOffered = false

/** The room that carries pictures and files to the service calls this when it joins; before, no form lets choose one. */
export const offerUploads = (): void => {
  areOffered = true
}

export const offersUploads = (): boolean => areOffered
